/*
 * Lists options as rows of plain text or HTML and keeps the picks in local state. Each tap goes
 * through toggle, which updates that state, tells the caller which option was added or taken away,
 * and may close the sheet. Options are compared by the equality helpers and not by their position.
 */
import type { MixedStyleDeclaration, MixedStyleRecord } from '@native-html/render';
import { useState } from 'react';
import { ScrollView, StyleSheet, useWindowDimensions } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { RenderHtml } from '@/components/markup/RenderHtml';
import { Text } from '@/components/basics/Text';
import { DeviceHelper } from '@/foundation/helpers/DeviceHelper';
import { isIncludesItem } from '@/foundation/helpers/lists';
import { isEqual } from '@/foundation/helpers/values';
import { Colors } from '@/foundation/theme/Colors';
import { Fonts } from '@/foundation/theme/Fonts';

import type { ISelectOptionBottomSheetProps } from './DialogContents';
import type { ClosableDialog } from './DialogOptions';
import { OptionRow } from './OptionRow';

/** One or several of a list of options; the chosen ones stand out by their colour. */
export const SelectOptionBottomSheet = ({
  options,
  selectedOptions = [],
  onSelectOption,
  onUnSelectOption,
  closeOnSelect = true,
  isMultipleSelect = false,
  isHTMLContent = false,
  customHTMLElementModels,
  closeDialog,
}: ISelectOptionBottomSheetProps & ClosableDialog) => {
  // Only the first render reads selectedOptions; from then on the rows follow the taps made here.
  const [chosen, setChosen] = useState(selectedOptions);
  const { bottom } = useSafeAreaInsets();
  const { width } = useWindowDimensions();

  const toggle = (option: unknown) => {
    // Only a multiple choice can be undone. In a single one, a tap on the chosen row selects and
    // reports it again.
    if (isMultipleSelect && isIncludesItem(chosen, option)) {
      // Takes out each entry equal to the option, duplicates included. The sheet then stays open,
      // whatever closeOnSelect says.
      setChosen(chosen.filter((other) => !isEqual(other, option)));
      onUnSelectOption?.(option);
      return;
    }
    // With A chosen, a tap on B gives [A, B] in a multiple choice and [B] in a single one.
    setChosen(isMultipleSelect ? [...chosen, option] : [option]);
    onSelectOption?.(option);
    // True by default, so a multiple choice must pass false to let a person add several options in
    // one visit.
    if (closeOnSelect) closeDialog();
  };

  return (
    <ScrollView
      showsVerticalScrollIndicator={false}
      style={styles.list}
      contentContainerStyle={{ paddingBottom: bottom + 10 }}
    >
      {options.map((option, index) => {
        const isChosen = isIncludesItem(chosen, option);
        return (
          <OptionRow
            key={index}
            isChosen={isChosen}
            isFirst={index === 0}
            hasTick={false}
            onTapped={() => toggle(option)}
          >
            {isHTMLContent ? (
              <RenderHtml
                source={{ html: `<div>${option}</div>` }}
                width={width - 2 * SIDE}
                customHTMLElementModels={customHTMLElementModels}
                containerStyle={styles.fill}
                customTagsStyles={isChosen ? CHOSEN_MARKUP : MARKUP}
              />
            ) : (
              <Text style={[styles.text, isChosen && styles.chosen]}>{String(option)}</Text>
            )}
          </OptionRow>
        );
      })}
    </ScrollView>
  );
};

/**
 * Equals the side margin of OptionRow and comes off twice: a window 390 wide leaves 356 for the
 * HTML.
 */
const SIDE = 17;

/**
 * Covers the div put around each option and any paragraph inside it, so both look alike.
 */
const allText = (style: MixedStyleDeclaration): MixedStyleRecord => ({ div: style, p: style });
const MARKUP = allText({ fontSize: 13, marginBottom: 0 });
const CHOSEN_MARKUP = allText({ fontSize: 13, marginBottom: 0, color: Colors.primary });

const styles = StyleSheet.create({
  list: { maxHeight: DeviceHelper.hp(75) },
  fill: { flex: 1 },
  text: { flex: 1, fontSize: 16, color: Colors.grey4 },
  chosen: { fontFamily: Fonts.Urbanist_Medium, color: Colors.primary },
});
