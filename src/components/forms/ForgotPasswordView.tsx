/*
 * Stacks a header over a scrolling form that begins with the title, then the children. The header
 * stays outside `FormScroll`, so it keeps its place while the form scrolls. The keyboard view
 * wraps both, and its padding shrinks the scrolling part when the keyboard opens.
 */
import type { PropsWithChildren } from 'react';
import { KeyboardAvoidingView, StyleSheet } from 'react-native';

import { Colors } from '@/foundation/theme/Colors';
import { Fonts } from '@/foundation/theme/Fonts';

import { Text } from '../basics/Text';
import { Header } from '../headers/Header';
import { FormScroll } from './FormScroll';

/** The plain page of the screens around codes and passwords. */
export const ForgotPasswordView = ({ title, children }: PropsWithChildren<{ title: string }>) => (
  <KeyboardAvoidingView behavior="padding" style={styles.page}>
    <Header />
    <FormScroll contentStyle={styles.content}>
      <Text role="heading" style={styles.title}>
        {title}
      </Text>
      {children}
    </FormScroll>
  </KeyboardAvoidingView>
);

const styles = StyleSheet.create({
  page: { flex: 1, paddingTop: 24, backgroundColor: Colors.white },
  content: { paddingTop: 15 },
  title: { marginBottom: 24, fontFamily: Fonts.Urbanist_SemiBold, fontSize: 17 },
});
