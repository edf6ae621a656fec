/*
 * Types into `PhoneNumber` and checks what `onChange` gets: the calling code and the digits
 * without spaces, however the field itself writes them.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { PhoneNumber } from '../../classic/PhoneNumber';

const type = async (text: string) => fireEvent.changeText(await screen.findByTestId('phone'), text);

test('a number is reported as it is dialled from anywhere, and written the usual way once it is left', async () => {
  const onChange = jest.fn();
  render(<PhoneNumber testID="phone" defaultCountry="vn" onChange={onChange} />);
  await type('0912345678');
  expect(onChange).toHaveBeenLastCalledWith('+84912345678');
  fireEvent(screen.getByTestId('phone'), 'blur');
  expect(screen.getByTestId('phone')).toHaveProp('value', '912 345 678');

  // A typed plus outranks the country set before: the button goes from +84 to +44.
  await type('+447911123456');
  expect(screen.getByRole('button', { name: /\+44/ })).toBeOnTheScreen();
  expect(onChange).toHaveBeenLastCalledWith('+447911123456');
});

test('another country reads the same digits anew', async () => {
  const onChange = jest.fn();
  render(<PhoneNumber testID="phone" defaultCountry="vn" countries={['vn', 'ng']} onChange={onChange} />);
  await type('8031234567');
  fireEvent.press(screen.getByRole('button', { name: /\+84/ }));
  // `countries` narrows the list to these two, though their codes are in small letters.
  expect(screen.getAllByRole('option')).toHaveLength(2);
  fireEvent.press(screen.getByRole('option', { name: /\+234/ }));
  // The text stays while the country goes from VN to NG, so 8031234567 now follows +234.
  expect(onChange).toHaveBeenLastCalledWith('+2348031234567');
});
