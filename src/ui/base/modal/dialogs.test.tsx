/*
 * Tests the confirm dialogs, the info popup and the bottom sheet by pressing their buttons and
 * counting the callbacks. The dialogs are controlled by `isOpened`, so in their tests `onClose` is
 * only a request and they stay on the screen. The confirm button, the popup and the sheets open
 * and close by themselves, so there the text has to come and go.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { createRef } from 'react';
import { Pressable, Text } from 'react-native';
import { setCurrentUser } from '@/core/session/actions';
import { sessionFeature } from '@/core/session/feature';
import { renderApp } from '@/testing/renderApp';
import { ConfirmButton } from '../../classic/ConfirmButton';
import { ConfirmDialog } from '../../classic/ConfirmDialog';
import { ConfirmDialogWithAlert } from '../../classic/ConfirmDialogWithAlert';
import { InfoPopup } from '../../classic/InfoPopup';
import { BottomSheet } from '../../kit/BottomSheet';
import type { OpenHandle } from '../props';

const press = (testID: string) => fireEvent.press(screen.getByTestId(testID));

describe('a question', () => {
  test('takes one yes, however often it is pressed, and waits for the answer', async () => {
    let answer = () => {};
    // The promise stays open until the test calls `answer`, which is set to the real `resolve`
    // only once `release` has run.
    const release = jest.fn(() => new Promise<void>(resolve => (answer = resolve)));
    const close = jest.fn();
    render(<ConfirmDialog isOpened title="Release?" onConfirm={release} onClose={close} />);
    const yes = screen.getByTestId('dialog-confirm');
    fireEvent.press(yes);
    fireEvent.press(yes);
    expect(release).toHaveBeenCalledTimes(1);
    expect(screen.getByTestId('dialog-confirm')).toBeBusy();
    // While the answer is pending, the close icon must not let the user out.
    press('dialog-close');
    expect(close).not.toHaveBeenCalled();

    // The async `act` lets what follows the promise run before the next check.
    await act(async () => answer());
    expect(screen.getByTestId('dialog-confirm')).not.toBeBusy();
    press('dialog-close');
    expect(close).toHaveBeenCalledTimes(1);
  });

  test('can be answered again after a moment, for example once a form in it is mended', () => {
    // Fake timers make the pause exact and free of waiting; they are put back at the end for the
    // tests that follow.
    jest.useFakeTimers();
    const save = jest.fn();
    render(<ConfirmDialog isOpened onConfirm={save} />);
    press('dialog-confirm');
    press('dialog-confirm');
    jest.advanceTimersByTime(1000);
    press('dialog-confirm');
    // Three presses give two calls: the second came at once and was dropped, the third came a
    // second later.
    expect(save).toHaveBeenCalledTimes(2);
    jest.useRealTimers();
  });

  test('is closed by "no" unless the caller wants to hear of it; without a title there is no close icon', () => {
    const close = jest.fn();
    const cancel = jest.fn();
    const { rerender } = render(<ConfirmDialog isOpened onClose={close} />);
    expect(screen.queryByTestId('dialog-close')).toBeNull();
    press('dialog-cancel');
    expect(close).toHaveBeenCalledTimes(1);
    rerender(<ConfirmDialog isOpened title="Delete?" onClose={close} onCancel={cancel} />);
    press('dialog-cancel');
    // The 1 for `close` is left from the first "no", so with `onCancel` given the second "no"
    // called that alone.
    expect([close.mock.calls.length, cancel.mock.calls.length]).toEqual([1, 1]);
  });

  test('with an alert can be refused only when the alert is a warning', () => {
    const { rerender } = render(<ConfirmDialogWithAlert isOpened alertMessage="12 % above the market" />);
    expect(screen.getByTestId('dialog-cancel')).toBeOnTheScreen();
    // With "danger" the same dialog loses its "no".
    rerender(<ConfirmDialogWithAlert isOpened alertMessage="12 % above the market" alertType="danger" />);
    expect(screen.queryByTestId('dialog-cancel')).toBeNull();
  });

  test('stands behind a binding button and closes with the answer', () => {
    const remove = jest.fn();
    render(<ConfirmButton buttonId="delete" buttonProps={{ text: 'Delete' }} modalProps={{ onConfirm: remove }} />);
    press('delete');
    expect(screen.getByText('Are you sure?')).toBeOnTheScreen();
    press('dialog-confirm');
    expect(remove).toHaveBeenCalledTimes(1);
    // Nobody passes a new `isOpened` here, so the button itself has to close the dialog after the
    // answer.
    expect(screen.queryByText('Are you sure?')).toBeNull();
  });
});

test('an explanation inside a row opens without pressing the row', async () => {
  const openRow = jest.fn();
  const { store } = renderApp(
    <Pressable onPress={openRow}>
      <InfoPopup testID="fee" message="The fee is 1 %." />
    </Pressable>,
    sessionFeature,
  );
  // The popup adds a suffix to the `testID` it is given, so "fee" is pressed as "fee-info-popup".
  press('fee-info-popup');
  expect(await screen.findByText('The fee is 1 %.')).toBeOnTheScreen();
  press('dialog-confirm');
  expect(screen.queryByText('The fee is 1 %.')).toBeNull();
  // Checked at the end, so it covers the press that closes the popup as well as the one that opens
  // it.
  expect(openRow).not.toHaveBeenCalled();

  // With this flag on the user the popup shows the title "Information", which the test doesn't
  // pass. `void` drops the result of `dispatch`, so that `act` is given nothing to wait for.
  act(() => void store.dispatch(setCurrentUser({ id: 1, p2p_v2_enabled: true } as never)));
  press('fee-info-popup');
  expect(await screen.findByText('Information')).toBeOnTheScreen();
});

test('a sheet tells of every closing, and waits for no other sheet to be open', () => {
  const closed = jest.fn();
  const first = createRef<OpenHandle>();
  const second = createRef<OpenHandle>();
  render(
    <>
      <BottomSheet ref={second} title="Second">
        <Text>two</Text>
      </BottomSheet>
      <BottomSheet ref={first} title="First" onClose={closed}>
        <Text>one</Text>
      </BottomSheet>
    </>,
  );
  act(() => first.current?.open());
  act(() => second.current?.open());
  // While the first sheet is open, a call to open the second shows nothing.
  expect(screen.queryByText('two')).toBeNull();

  // One after the other in the same moment: the first no longer counts.
  act(() => {
    // The second is asked to open before the first is told to close, and must still appear,
    // because both happen within one `act`.
    second.current?.open();
    first.current?.close();
  });
  expect(screen.getByText('two')).toBeOnTheScreen();
  expect(screen.queryByText('one')).toBeNull();
  // `onClose` is also called when the sheet is closed through its handle, and once only.
  expect(closed).toHaveBeenCalledTimes(1);
});
