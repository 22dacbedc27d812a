/*
 * Lets the user mark filter terms and hands the result to the screen that opened it. The groups in
 * state are a working copy, and the chips and checkboxes are both drawn from them. Each tap
 * replaces that state through toggle, so leaving without applying tells the list nothing.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { AppHeaderTitle, Pressable, Text, TouchableText } from '@/components';
import { I18n } from '@/foundation/texts/I18n';
import { Colors } from '@/foundation/theme/Colors';
import { ImageSvgs } from '@/foundation/theme/ImageSvgs';
import { AppNavigator } from '@/navigation/AppNavigator';
import type { ROUTE_NAMES } from '@/navigation/routeNames';
import type { ScreenProps } from '@/navigation/routeParams';

import { type Choice, choicesOf, toggle, withDefault } from './choices';
import { FilterRecipesItem } from './FilterRecipesItem';

/** Chooses what a list is narrowed down to. The list hears of it when it is applied. */
export const FilterRecipesScreen = ({ route }: ScreenProps<typeof ROUTE_NAMES.FILTER_RECIPES>) => {
  const { data, dataOrigin, defaultFilter, onUpdateFilter } = route.params;
  // The initial value is worked out on the first render alone; route params that change later
  // don't reach it. Clearing sets dataOrigin without withDefault, so the default category isn't
  // marked again by that.
  const [groups, setGroups] = useState(() => withDefault(data, defaultFilter));
  // Derived at each render instead of being kept as state, so the chips can't disagree with the
  // checkboxes.
  const choices = choicesOf(groups);
  // Serves chips and checkboxes alike: a chip stands for something chosen, so toggling it gives it
  // up. The choice must hold objects from the current groups, since toggle compares by identity.
  const change = (choice: Choice) => setGroups(toggle(groups, choice));

  const apply = () => {
    // With nothing chosen the list gets null, not groups without marks. Otherwise it gets all the
    // groups, including those where nothing is marked.
    onUpdateFilter(choices.length > 0 ? groups : null);
    AppNavigator.goBack();
  };

  return (
    <View style={styles.page}>
      <AppHeaderTitle title={I18n.t('Filter')} options={[{ title: I18n.t('Apply'), onTapped: apply }]} />
      <ScrollView>
        {choices.length > 0 ? (
          <View style={styles.chosen}>
            <ScrollView style={styles.chipFrame} contentContainerStyle={styles.chips}>
              {choices.map((choice) => (
                <Chip key={`${choice.group.bundle}/${choice.term?.tid}`} choice={choice} onClear={change} />
              ))}
            </ScrollView>
            <TouchableText text={I18n.t('Clear_filter')} onTapped={() => setGroups(dataOrigin)} />
          </View>
        ) : null}
        {groups.map((group) => (
          <FilterRecipesItem key={group.bundle} group={group} onTapped={change} />
        ))}
      </ScrollView>
    </View>
  );
};

/**
 * A term is named with its group, as in "Cuisine: Thai"; a group chosen as a whole shows its label
 * alone.
 */
const Chip = ({ choice, onClear }: { choice: Choice; onClear: (choice: Choice) => void }) => {
  const { group, term } = choice;
  return (
    <View style={styles.chip}>
      <Text style={styles.chipText}>{term ? `${group.label}: ${term.label}` : group.label}</Text>
      <Pressable aria-label="Clear" hitSlop={8} onPress={() => onClear(choice)}>
        <ImageSvgs.ClearBorder />
      </Pressable>
    </View>
  );
};

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.white },
  chosen: { padding: 16, gap: 12, alignItems: 'flex-start' },
  chipFrame: { maxHeight: 300, flexGrow: 0 },
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingVertical: 6,
    paddingHorizontal: 12,
    borderRadius: 16,
    backgroundColor: Colors.blue1,
  },
  chipText: { fontSize: 13, color: Colors.primary },
});
