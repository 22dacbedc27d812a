import {
  type ControllerProps,
  type FieldPath,
  type FieldValues,
  Controller as FormController,
  type RegisterOptions,
  type Validate,
} from 'react-hook-form';

import { hasHTMLTag } from '@/foundation/helpers/strings';
import { I18n } from '@/foundation/texts/I18n';

export interface KitControllerProps<Values extends FieldValues, Name extends FieldPath<Values>> extends ControllerProps<
  Values,
  Name
> {
  /** False lets through what looks like a script. */
  isUseDefaultValidation?: boolean;
}

type Rules = Pick<RegisterOptions<any, any>, 'validate'>;

const refuseTags: Validate<unknown, FieldValues> = (value) =>
  hasHTMLTag(String(value ?? '')) ? I18n.t('You_input_a_script__try_using_another_input_as_suggested') : undefined;

/** The rule against markup comes before the owner's own checks. */
const withoutTags = <OwnRules extends Rules>(rules?: OwnRules) => {
  const own = rules?.validate;
  return { ...rules, validate: { default: refuseTags, ...(typeof own === 'function' ? { customize: own } : own) } };
};

/** Binds one field of a form. The message of the first rule that fails is the field's error. */
export const Controller = <Values extends FieldValues, Name extends FieldPath<Values>>({
  rules,
  isUseDefaultValidation = true,
  ...binding
}: KitControllerProps<Values, Name>) => (
  <FormController {...binding} rules={isUseDefaultValidation ? (withoutTags(rules) as typeof rules) : rules} />
);
