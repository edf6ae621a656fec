/*
 * Renders the fields and drives them with text and caret events under fake timers, comparing what
 * the field shows with what its form is told. The amount tests depend on timing: a value from the
 * form may be shown at once, after a short wait, or much later if it repeats something typed
 * before.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { VTextInput } from '../../classic/VTextInput';
import { NumberFormatInput } from '../../shared/NumberFormatInput';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());
/**
 * 200 ms is the short wait of useAmountText in tests, and well below the 1000 ms it gives a late
 * answer.
 */
const settle = () => act(() => jest.advanceTimersByTime(200));
const type = (text: string) => fireEvent.changeText(screen.getByLabelText('Amount'), text);
const field = () => screen.getByLabelText('Amount').props.value;

test('an amount stays as it is typed while the form keeps the number', () => {
  const seen: string[] = [];
  function Form() {
    const [amount, setAmount] = useState<number | string>('');
    return (
      <NumberFormatInput
        label="Amount"
        value={amount}
        onChange={value => {
          seen.push(value);
          // The number loses what was typed: "1.0" comes back as 1. The field must see that both
          // stand for the same amount and leave its text alone.
          setAmount(value === '' ? '' : Number(value));
        }}
      />
    );
  }
  render(<Form />);
  for (const text of ['1', '1.', '1.0', '1.05']) {
    type(text);
    settle();
    expect(field()).toBe(text);
  }
  // Four edits but five reports: the empty one belongs to none of them, and "1", "1." and "1.0"
  // each report 1.
  expect(seen).toEqual(['', '1', '1', '1', '1.05']);
});

test('a late answer to an earlier key takes nothing away; an amount that the form sets itself is shown at once', () => {
  const amount = (value: string) => <NumberFormatInput label="Amount" value={value} maxPrecision={2} />;
  render(amount(''));
  type('1');
  type('12');
  // 1 was reported before 12, so its return counts as an echo and has not replaced 12 when the
  // short wait ends.
  screen.rerender(amount('1'));
  settle();
  expect(field()).toBe('12');

  // The form catching up with 12 clears the reported amounts. That is why the next value shows
  // without settling, cut to two decimals.
  screen.rerender(amount('12'));
  screen.rerender(amount('5000.129'));
  expect(field()).toBe('5,000.12');
});

test('a phone is told where the caret belongs when a separator appears', () => {
  render(<NumberFormatInput label="Amount" value="123456" />);
  const input = screen.getByLabelText('Amount');
  fireEvent(input, 'selectionChange', { nativeEvent: { selection: { start: 3, end: 3 } } });
  // The change event must come before the text: it finds the edit from the old caret. Four
  // characters still follow the caret, so the 9 lies between 3 and 4 of the typed text.
  fireEvent(input, 'change', { nativeEvent: { text: '1239,456' } });
  fireEvent.changeText(input, '1239,456');
  expect(input).toHaveProp('value', '1,239,456');
  expect(input).toHaveProp('selection', { start: 5, end: 5 });
});

test('a field says what is wrong with it only while something is', () => {
  const name = (hasError: boolean) => <VTextInput label="Name" hasError={hasError} message="Please fill this in." />;
  // The message is passed both times; hasError alone decides whether it shows.
  render(name(false));
  expect(screen.queryByText('Please fill this in.')).toBeNull();
  screen.rerender(name(true));
  expect(screen.getByText('Please fill this in.')).toBeOnTheScreen();
  expect(screen.getByLabelText('Name')).toHaveProp('accessibilityHint', 'Please fill this in.');
});

test('an edit reaches the form under the name of the field', () => {
  const setFieldValue = jest.fn();
  const onChange = jest.fn();
  render(<VTextInput label="Name" name="real_name" setFieldValue={setFieldValue} onChange={onChange} />);
  fireEvent.changeText(screen.getByLabelText('Name'), 'Linh');
  expect(setFieldValue).toHaveBeenCalledWith('real_name', 'Linh');
  expect(onChange.mock.calls[0][0]).toMatchObject({
    nativeEvent: { text: 'Linh' },
    target: { name: 'real_name', value: 'Linh' },
  });
});
