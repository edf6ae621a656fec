import { fireEvent, render, screen } from '@testing-library/react-native';
import { OTPInput } from './OTPInput';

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
