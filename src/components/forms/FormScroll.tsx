import type { PropsWithChildren } from 'react';
import { ScrollView, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

interface Props {
  contentStyle?: StyleProp<ViewStyle>;
}

/**
 * A form that scrolls, no wider than reads well. In a browser it is a real form, which is what password managers look
 * for. The page around it is a `KeyboardAvoidingView`, which works only from the top of the screen.
 */
export const FormScroll = ({ contentStyle, children }: PropsWithChildren<Props>) => (
  <ScrollView keyboardShouldPersistTaps="handled" style={styles.fill}>
    <View role="form" style={[styles.form, contentStyle]}>
      {children}
    </View>
  </ScrollView>
);

const styles = StyleSheet.create({
  fill: { flex: 1 },
  form: { width: '100%', maxWidth: 520, alignSelf: 'center', paddingHorizontal: 16, paddingBottom: 24 },
});
