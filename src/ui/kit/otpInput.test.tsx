/*
 * Tests how the code field starts over after a full code: one more digit begins the next code, and
 * an error brings back the focus.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { TextInput } from 'react-native';
import { OTPInput } from './OTPInput';

// Each text is six old zeros with a 4 put in, so the place of the new digit must not matter.
test.each([
  ['before the wrong one', '4000000'],
  ['in its middle', '0004000'],
  ['after it', '0000004'],
])('the first digit of the next code can be typed %s', (_, text) => {
  const onChange = jest.fn();
  render(<OTPInput testID="code" onChange={onChange} />);
  fireEvent.changeText(screen.getByTestId('code'), '000000');
  fireEvent.changeText(screen.getByTestId('code'), text);
  expect(onChange).toHaveBeenLastCalledWith('4');
});

test('after a refusal the next code is typed at once, whatever was pressed to send the last one', () => {
  const focus = jest.spyOn(TextInput.prototype, 'focus');
  const { rerender } = render(<OTPInput testID="code" />);
  fireEvent.changeText(screen.getByTestId('code'), '000000');
  rerender(<OTPInput testID="code" disabled />);
  // Being disabled must not call for the focus; only the error after it does, and just once.
  expect(focus).not.toHaveBeenCalled();
  rerender(<OTPInput testID="code" error="This code is not right." />);
  expect(focus).toHaveBeenCalledTimes(1);
});
