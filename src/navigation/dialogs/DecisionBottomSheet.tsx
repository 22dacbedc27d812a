/*
 * Shows an optional title and description above a column of buttons, one for each entry of
 * `lstDecisions`. A tap on any of them goes through `decide`, which informs the option and the
 * sheet's owner before closing. The look of a button comes from two style tables indexed by
 * `decisionType`, with the option's own style laid over it. An empty title hides its icon too.
 */
import { ScrollView, StyleSheet, View } from 'react-native';

import { ButtonSubmit } from '@/components/buttons/ButtonSubmit';
import { HighlightText } from '@/components/basics/HighlightText';
import { Text } from '@/components/basics/Text';
import { VerticalSpace } from '@/components/basics/VerticalSpace';
import { DeviceHelper } from '@/foundation/helpers/DeviceHelper';
import { Colors } from '@/foundation/theme/Colors';
import { Fonts } from '@/foundation/theme/Fonts';

import type { IDecisionBottomSheetProps, IDecisionOption } from './DialogContents';
import type { ClosableDialog } from './DialogOptions';

/** A question with a column of answers. */
export const DecisionBottomSheet = ({
  title = '',
  titleIcon,
  titleStyle,
  desciption,
  desciptionStyle,
  searchWords,
  lstDecisions,
  onDecide,
  containerStyle,
  isForceUpdate = false,
  closeDialog,
}: IDecisionBottomSheetProps & ClosableDialog) => {
  // The option's own handler runs before `onDecide`. Either may open another dialog, because
  // `closeDialog` is bound to this sheet and leaves the new one alone. `isForceUpdate` concerns
  // the buttons only: the back key and the backdrop go by `canCancel`.
  const decide = (option: IDecisionOption) => {
    option.onTapped?.();
    onDecide?.(option);
    if (!isForceUpdate) closeDialog();
  };
  return (
    <View style={[styles.sheet, containerStyle]}>
      {title ? (
        <>
          <Text role="heading" style={[styles.title, titleStyle]}>
            {title} {titleIcon}
          </Text>
          <VerticalSpace space="medium" />
        </>
      ) : null}
      <ScrollView style={styles.scroll}>
        {desciption ? (
          <HighlightText
            text={desciption}
            words={searchWords}
            style={[styles.description, desciptionStyle]}
            highlightStyle={styles.emphasis}
          />
        ) : null}
      </ScrollView>
      <VerticalSpace />
      <View style={styles.decisions}>
        {lstDecisions.map((option, index) => (
          <ButtonSubmit
            key={index}
            title={option.title}
            LeftIcon={option.LeftIcon}
            onTapped={() => decide(option)}
            containerStyle={[styles.button, buttons[option.decisionType ?? 'positive'], option.customButtonStyle]}
            textStyle={[styles.caption, captions[option.decisionType ?? 'positive']]}
          />
        ))}
      </View>
    </View>
  );
};

/**
 * `scroll` takes no more height than its text needs but may shrink, so a long description scrolls
 * inside the capped sheet instead of pushing the buttons out.
 */
const styles = StyleSheet.create({
  sheet: {
    width: '100%',
    maxHeight: DeviceHelper.hp(75),
    paddingTop: 26,
    paddingHorizontal: 21,
    paddingBottom: 15,
  },
  scroll: { flexGrow: 0, flexShrink: 1 },
  title: { fontFamily: Fonts.Urbanist_SemiBold, fontSize: 18, color: Colors.grey4 },
  description: { fontSize: 16, color: Colors.grey4 },
  emphasis: { fontFamily: Fonts.Urbanist_SemiBold },
  decisions: { marginTop: 10 },
  button: { paddingHorizontal: 30, paddingVertical: 7, marginVertical: 5 },
  caption: { fontSize: 16 },
});

/**
 * Keys must match the values of `decisionType`. An empty entry keeps the look that `ButtonSubmit`
 * has by itself.
 */
const buttons = StyleSheet.create({
  positive: {},
  negative: { backgroundColor: Colors.white, borderWidth: 1, borderColor: Colors.primary },
  cancel: { backgroundColor: Colors.white },
  emotionless: { backgroundColor: Colors.white },
  disable: { backgroundColor: Colors.white, borderWidth: 1, borderColor: Colors.whitegrey },
});

/**
 * Pairs with `buttons`: a type with a white background needs a text colour here that shows on it.
 */
const captions = StyleSheet.create({
  positive: {},
  negative: { color: Colors.primary },
  cancel: { color: Colors.grey4 },
  emotionless: { color: Colors.primary },
  disable: { color: Colors.whitegrey },
});
