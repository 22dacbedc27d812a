/*
 * A sheet with a title, a search field and the countries that match. Each render filters the given
 * data by name, without regard to case, and a tap on a row hands its country to onDone and closes
 * the sheet. The search text is the only state here: the tick comes from the selected flag of the
 * record, so the caller has to keep that up to date.
 */
import { memo, useState } from 'react';
import { StatusBar, StyleSheet, View } from 'react-native';

import { List } from '@/components/lists/List';
import { SearchBar } from '@/components/headers/SearchBar';
import { Text } from '@/components/basics/Text';
import type { CountryRecord } from '@/foundation/data/CountryRecord';
import { I18n } from '@/foundation/texts/I18n';
import { Colors } from '@/foundation/theme/Colors';
import { Fonts } from '@/foundation/theme/Fonts';

import type { SelectCountryProps } from './DialogContents';
import type { ClosableDialog } from './DialogOptions';
import { OPTION_TEXT_SIZE, OptionRow } from './OptionRow';
import { SheetTitle } from './SheetTitle';

/**
 * Countries can share a dial code, as the United States and Canada do, so the name has to be part
 * of the key.
 */
const keyOf = ({ name, field_dial_code }: CountryRecord) => `${name} ${field_dial_code}`;

/** All countries, found by a part of their name. */
export const SelectCountryBottomSheet = ({
  data,
  contentType,
  onDone,
  closeDialog,
}: SelectCountryProps & ClosableDialog) => {
  const [search, setSearch] = useState('');
  // Keyboards put a blank behind a word that they complete.
  const wanted = search.trim().toUpperCase();
  // The match may stand anywhere in the name: "uni" finds both United Kingdom and Tunisia. Dial
  // codes aren't searched, even when the rows show them. A search of nothing but blanks keeps the
  // whole list.
  const countries = data.filter(({ name }) => name.toUpperCase().includes(wanted));

  const choose = (country: CountryRecord) => {
    onDone(country);
    closeDialog();
  };

  return (
    <View style={styles.sheet}>
      <StatusBar barStyle="dark-content" />
      <SheetTitle title={I18n.t('Select_Country')} closeDialog={closeDialog} />
      <SearchBar
        inputProps={{ placeholder: I18n.t('Search_country'), value: search, onChangeText: setSearch }}
        containerStyle={styles.search}
      />
      <List
        data={countries}
        keyExtractor={keyOf}
        renderItem={({ item, index }) => (
          <CountryRow country={item} isFirst={index === 0} hasCode={contentType === 'phoneCode'} onChosen={choose} />
        )}
        empty={<Text style={styles.nothing}>{I18n.t('No_results_found_')}</Text>}
      />
    </View>
  );
};

interface RowProps {
  country: CountryRecord;
  isFirst: boolean;
  /**
   * Puts the dial code before the name; set when the content type is 'phoneCode'.
   */
  hasCode: boolean;
  onChosen: (country: CountryRecord) => void;
}

const CountryRow = memo(({ country, isFirst, hasCode, onChosen }: RowProps) => (
  <OptionRow isChosen={!!country.selected} isFirst={isFirst} onTapped={() => onChosen(country)}>
    {hasCode ? <Text style={styles.code}>{country.field_dial_code}</Text> : null}
    <Text style={styles.name}>{country.name}</Text>
  </OptionRow>
));

const styles = StyleSheet.create({
  sheet: { flex: 1 },
  search: { marginHorizontal: 17, marginVertical: 15 },
  code: { width: 70, fontFamily: Fonts.Urbanist_SemiBold, fontSize: OPTION_TEXT_SIZE, color: Colors.grey4 },
  name: { flex: 1, fontSize: OPTION_TEXT_SIZE, color: Colors.grey4 },
  nothing: { padding: 17, fontSize: 15, color: Colors.black3 },
});
