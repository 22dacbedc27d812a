/*
 * Checks what the six boxes show after typing, pasting and erasing. Each case gives a starting
 * code, the steps and the code expected.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';

import { CodeInput } from './CodeInput';

/**
 * `CodeInput` keeps no code of its own, so an owner has to hold it; otherwise no step would change
 * what is shown.
 */
const Owner = ({ start }: { start: string }) => {
  const [code, setCode] = useState(start);
  return <CodeInput length={6} code={code} onChangeCode={setCode} onSubmit={() => undefined} />;
};

const box = (digit: number) => screen.getByLabelText(`Digit ${digit}`);
/**
 * Returns a function because the table is built before anything is rendered; the box is looked up
 * when the step runs.
 */
const type = (digit: number, text: string) => () => fireEvent.changeText(box(digit), text);
/**
 * In an empty box the erase key changes no text, so the key press itself is sent.
 */
const erase = (digit: number) => () => fireEvent(box(digit), 'keyPress', { nativeEvent: { key: 'Backspace' } });
const shown = () => [1, 2, 3, 4, 5, 6].map((digit) => box(digit).props.value).join('');

test.each([
  ['digits one by one', '', [type(1, '1'), type(2, '2')], '12'],
  ['a digit into a box further on', '12', [type(5, '3')], '123'],
  ['a pasted code with a blank', '', [type(1, '123 456')], '123456'],
  ['a pasted code over an old one', '111111', [type(1, '123456')], '123456'],
  ['a digit behind one that stays in its box', '123456', [type(3, '39')], '129456'],
  ['a digit before it', '123456', [type(3, '93')], '129456'],
  ['letters', '12', [type(3, 'x')], '12'],
  ['an emptied box', '123', [type(2, '')], '13'],
  ['the erase key in an empty box', '123', [erase(4)], '12'],
])('%s', (_case, start, steps, result) => {
  render(<Owner start={start} />);
  steps.forEach((step) => step());
  expect(shown()).toBe(result);
});
