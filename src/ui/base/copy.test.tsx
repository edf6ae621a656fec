import { fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { setToaster } from '@/core/toast';
import { copyToClipboard } from '@/platform/clipboard';
import { CopiableButton } from '../classic/CopiableButton';

jest.mock('@/platform/clipboard', () => ({ copyToClipboard: jest.fn() }));
const clipboard = jest.mocked(copyToClipboard);

const notices: string[] = [];
beforeEach(() => {
  // Emptied in place, because the list is a constant that the tests read directly.
  notices.length = 0;
  setToaster({ show: message => void notices.push(message as string), hide: () => {} });
});
afterEach(() => setToaster(undefined));

test('a copy is reported when the value is on the clipboard', async () => {
  clipboard.mockResolvedValue();
  const onCopy = jest.fn();
  render(<CopiableButton testID="copy" value={1234} onCopy={onCopy} />);
  fireEvent.press(screen.getByTestId('copy'));
  expect(await screen.findByRole('button', { name: 'Copied' })).toBeOnTheScreen();
  // The number 1234 has to arrive as text.
  expect(clipboard).toHaveBeenCalledWith('1234');
  expect(onCopy).toHaveBeenCalledTimes(1);
});

test('a copy that was refused is an error, and nothing looks copied', async () => {
  clipboard.mockRejectedValue(new Error('refused'));
  const onCopy = jest.fn();
  render(<CopiableButton testID="copy" value="0x1" onCopy={onCopy} />);
  fireEvent.press(screen.getByTestId('copy'));
  // The refusal arrives later than the press, so the checks below wait for its notice; made at
  // once, they would hold even before the copy had failed.
  await waitFor(() => expect(notices).toEqual(["We couldn't copy this. Select the text and copy it yourself."]));
  expect(screen.getByRole('button', { name: 'Copy' })).toBeOnTheScreen();
  expect(onCopy).not.toHaveBeenCalled();
});
