/*
 * Submits a small real form and checks which rule's message `FormInput` shows, with and without
 * the default check against markup.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useForm } from 'react-hook-form';

import { I18n } from '@/foundation/texts/I18n';

import { Pressable } from '../basics/Pressable';
import { FormInput } from './FormInput';

const Form = ({ isFree }: { isFree?: boolean }) => {
  const { control, handleSubmit } = useForm({ defaultValues: { name: '' } });
  return (
    <>
      <FormInput
        control={control}
        name="name"
        label="Name"
        rules={{ required: 'Needed', validate: (text) => text.length < 20 || 'Too long' }}
        isUseDefaultValidation={!isFree}
      />
      <Pressable aria-label="Send" onPress={() => void handleSubmit(() => undefined)()} />
    </>
  );
};

/**
 * Its 25 characters also break the form's own limit of 20. So it shows which rule comes first, and
 * that the own rule still works when the default one is off.
 */
const script = '<script>alert(1)</script>';

test.each([
  ['', false, 'Needed'],
  ['<b>Maria</b>', false, undefined],
  [script, false, I18n.t('You_input_a_script__try_using_another_input_as_suggested')],
  [script, true, 'Too long'],
])('"%s" is answered with the first rule that it breaks', async (text, isFree, message) => {
  render(<Form isFree={isFree} />);
  fireEvent.changeText(screen.getByLabelText('Name'), text);
  // The form validates asynchronously, so `act` has to wait before the message is looked up.
  await act(async () => fireEvent.press(screen.getByLabelText('Send')));
  // `queryByRole` gives null without an alert, which makes the valid case undefined.
  expect(screen.queryByRole('alert')?.props.children).toBe(message);
});
