import { useEffect, useRef } from 'react';
import type { FieldPath, FieldPathValue, FieldValues } from 'react-hook-form';

import { Controller, type KitControllerProps } from './Controller';
import { TextInput, type TextInputProps } from './TextInput';

type Props<Values extends FieldValues, Name extends FieldPath<Values>> = Omit<
  KitControllerProps<Values, Name>,
  'render'
> &
  Omit<TextInputProps, 'ref' | 'value' | 'onChangeText' | 'onBlur' | 'error'>;

/** An error moves what is below it. It waits until the tap that left the field has reached its button. */
const SHOW_ERRORS_AFTER = 200;

/** A text field of a form: it shows the form's value and what is wrong with it. */
export const FormInput = <Values extends FieldValues, Name extends FieldPath<Values>>({
  control,
  name,
  rules,
  isUseDefaultValidation,
  shouldUnregister,
  defaultValue,
  ...input
}: Props<Values, Name>) => {
  const leaving = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(leaving.current), []);
  return (
    <Controller
      {...{ control, name, rules, isUseDefaultValidation, shouldUnregister, defaultValue }}
      render={({ field: { ref, value, onChange, onBlur }, fieldState: { error } }) => (
        <TextInput
          {...input}
          ref={ref}
          value={value as FieldPathValue<Values, Name> & string}
          onChangeText={onChange}
          onBlur={() => {
            clearTimeout(leaving.current);
            leaving.current = setTimeout(onBlur, SHOW_ERRORS_AFTER);
          }}
          error={error?.message}
        />
      )}
    />
  );
};
