/*
 * Turns a password into yes-or-no results and draws one row for each, with a check or a minus in
 * front of its label. `passwordRequirementsOf` is a pure function, and `TextInput` calls it on
 * every render in which it shows the list, so the marks follow the typing. The list receives only
 * the results, not the password itself.
 */
import { Image, StyleSheet, View } from 'react-native';

import { Validations } from '@/foundation/helpers/Validations';
import { I18n } from '@/foundation/texts/I18n';
import { Colors } from '@/foundation/theme/Colors';
import { Images } from '@/foundation/theme/Images';

import { Text } from '../basics/Text';

/**
 * Each flag holds the result of one pattern's `test` call. The patterns are shared objects, so
 * they must not have the `g` or `y` flag: `test` would then continue from where the last call
 * stopped.
 */
export interface PasswordRequirements {
  uppercase: boolean;
  lowercase: boolean;
  number: boolean;
  specialChar: boolean;
  length: boolean;
}

/**
 * The order here is the order on screen, and the key also serves as React's key, so a rule may
 * stand here only once. The type rejects an unknown key but doesn't notice an absent one: a new
 * field in `PasswordRequirements` gets no row until it is added here.
 */
const RULES: [keyof PasswordRequirements, label: string][] = [
  ['uppercase', '1 uppercase'],
  ['lowercase', '1 lowercase'],
  ['number', '1 number'],
  ['specialChar', '1 special character: ! @ # $ % ^ & *'],
  ['length', 'At least 8 - 15 characters'],
];

/** Which rules a password keeps. */
export const passwordRequirementsOf = (password: string): PasswordRequirements => ({
  uppercase: Validations.AT_LEAST_ONE_UPPERCASE.test(password),
  lowercase: Validations.AT_LEAST_ONE_LOWERCASE.test(password),
  number: Validations.AT_LEAST_ONE_NUMBER.test(password),
  specialChar: Validations.AT_LEAST_ONE_CHARACTER_IN.test(password),
  length: Validations.PASSWORD_VALID_LENGTH.test(password),
});

/** The rules of a new password, each ticked once it is kept. */
export const PasswordRequirementList = ({ passwordRequirements }: { passwordRequirements: PasswordRequirements }) => (
  <View style={styles.list}>
    <Text style={styles.text}>{I18n.t('Password_must_contain_')}</Text>
    {RULES.map(([rule, label]) => (
      <View key={rule} style={styles.rule}>
        <View style={styles.mark}>
          {passwordRequirements[rule] ? (
            <Image accessible aria-label={I18n.t('Done')} source={Images.icon_check} style={styles.icon} />
          ) : (
            <Image accessible aria-label={I18n.t('Missing')} source={Images.icon_minus} style={styles.icon} />
          )}
        </View>
        <Text style={styles.text}>{label}</Text>
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({
  list: { marginTop: 8 },
  rule: { flexDirection: 'row', alignItems: 'center' },
  mark: { width: 24, height: 24, alignItems: 'center', justifyContent: 'center' },
  icon: { width: 18, height: 18 },
  text: { fontSize: 13, color: Colors.black2 },
});
