/*
 * Follows notices from the calls in the core to the alerts on the screen, on fake timers so that
 * seconds pass at once. VToast connects the two by handing over the toaster while it is mounted.
 * The first test puts a recorder in its place and looks only at the options.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useEffect } from 'react';
import { noticeError, noticeSuccess, setToaster, type ToastOptions } from '@/core/toast';
import { VTextInput } from '../classic/VTextInput';
import { VToast } from './VToast';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

// Zero is kept, and toaster.show sets no timer for it, so such a notice stays until it is hidden.
// A negative number or a string falls back to 5000.
test.each([
  [undefined, 5000],
  [15000, 15000],
  [0, 0],
  [-1, 5000],
  ['15000', 5000],
])('a notice with autoClose %p stays for %i ms', (autoClose, duration) => {
  const shown: ToastOptions[] = [];
  setToaster({ show: (_message, options) => void shown.push(options), hide: () => {} });
  noticeError('Not enough BTC', { autoClose: autoClose as number });
  expect(shown).toEqual([expect.objectContaining({ type: 'danger', duration })]);
  setToaster(undefined);
});

test('notices stand together, leave by themselves, and sooner when they are tapped', () => {
  noticeSuccess('Nobody is there to show this');
  render(<VToast />);
  act(() => noticeSuccess('Offer published'));
  act(() => noticeError('Price too low'));
  // The same text and kind again replaces the earlier notice, so three calls give two alerts.
  act(() => noticeError('Price too low'));
  expect(screen.getAllByRole('alert')).toHaveLength(2);

  fireEvent.press(screen.getByText('Price too low'));
  expect(screen.queryByText('Price too low')).toBeNull();

  act(() => jest.advanceTimersByTime(4999));
  expect(screen.getByText('Offer published')).toBeOnTheScreen();
  act(() => jest.advanceTimersByTime(1));
  expect(screen.queryByText('Offer published')).toBeNull();
});

test('the answer to a new try takes the place of the last ones, also when the enter key asked', () => {
  render(
    <>
      <VToast />
      <VTextInput testID="email" inputTestID="email-entry" onSubmitEditing={() => noticeError('This is no address')} />
    </>,
  );
  act(() => noticeSuccess('Invitation sent'));
  act(() => noticeSuccess('Your friend is here already'));
  expect(screen.getAllByRole('alert')).toHaveLength(2);
  // The clock must move on: show clears the old notices only if lastAsk.at is later than
  // lastShownAt, and equal times would leave them standing.
  act(() => jest.advanceTimersByTime(1000));
  fireEvent(screen.getByTestId('email-entry'), 'submitEditing');
  act(() => jest.advanceTimersByTime(300));
  expect(screen.getByRole('alert')).toHaveTextContent('This is no address');
});

test('the first page can say something as soon as it opens', () => {
  const FirstPage = () => {
    useEffect(() => noticeSuccess('Your trade is done'), []);
    return null;
  };
  // FirstPage stands first, so its effect runs before any plain effect of VToast would. The notice
  // gets through because layout effects run before those.
  render(
    <>
      <FirstPage />
      <VToast />
    </>,
  );
  expect(screen.getByText('Your trade is done')).toBeOnTheScreen();
});
