/*
 * Draws one filter group and reports taps, but holds no choice itself. What is checked comes in
 * with the group, and a tap hands a choice up to the owner, whose new groups then come back as
 * props. The one thing kept here is whether the group is open.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { CheckBox, ExpandableView } from '@/components';
import type { RecipeFilterGroup } from '@/foundation/records/recipes';
import { Colors } from '@/foundation/theme/Colors';
import { Fonts } from '@/foundation/theme/Fonts';

import type { Choice } from './choices';

interface Props {
  /**
   * Hand this object on as it is: toggle finds the group, and the term within it, by identity, so
   * a copy would change nothing.
   */
  group: RecipeFilterGroup;
  onTapped: (choice: Choice) => void;
}

/** One group of the filter: it opens on its terms, or is chosen itself when it has none. */
export const FilterRecipesItem = ({ group, onTapped }: Props) => {
  // Follows what the expandable view reports and serves the label's font alone; setting it
  // wouldn't open the view.
  const [isOpen, setIsOpen] = useState(false);
  const { label, item = [], selected = false } = group;
  if (item.length === 0) {
    return (
      <CheckBox title={label} isChecked={selected} onTapped={() => onTapped({ group })} containerStyle={styles.row} />
    );
  }
  return (
    <View style={styles.group}>
      <ExpandableView
        title={label}
        titleTextStyle={[styles.label, isOpen && styles.openLabel]}
        titleContainerStyle={styles.row}
        onIsExpandChanged={setIsOpen}
      >
        {item.map((term) => (
          <CheckBox
            key={term.tid}
            title={term.label}
            isChecked={!!term.selected}
            onTapped={() => onTapped({ group, term })}
            containerStyle={styles.term}
          />
        ))}
      </ExpandableView>
    </View>
  );
};

const styles = StyleSheet.create({
  group: { borderBottomWidth: 1, borderBottomColor: Colors.grey5 },
  row: { minHeight: 50, paddingHorizontal: 16 },
  label: { fontSize: 16 },
  openLabel: { fontFamily: Fonts.Urbanist_SemiBold },
  term: { minHeight: 44, paddingHorizontal: 24 },
});
