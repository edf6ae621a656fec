/*
 * Plays through locking an account that the server first refuses and then grants. In between it
 * changes the reason to the user's own words, and checks that they can't be empty and that they
 * outlast a change of choice. The reasons sent are compared as a whole list, so one request too
 * many with a reason would fail it.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { setCurrentUser } from '@/core/session/actions';
import { currentUserSlice } from '@/core/session/slice';
import { renderApp } from '@/testing/renderApp';
import { server } from '@/testing/server';
import DeactivateMyAccount, { features } from '.';

/**
 * Requests without a reason in their body are left out, so that they don't disturb the comparison.
 */
const reasons = () => server.requests.map(({ body }) => (body as { reason?: string })?.reason).filter(Boolean);

test('an account is locked with a reason, and only when the server has done it', async () => {
  const { store } = renderApp(<DeactivateMyAccount />, { slices: [currentUserSlice] }, ...features);
  const me = { id: 3, username: 'linh', status: 'active' };
  act(() => void store.dispatch(setCurrentUser(me)));
  const lock = async () => {
    // The dialog's confirm button has the same words, so the first match is taken.
    fireEvent.press(screen.getAllByRole('button', { name: 'Lock my account' })[0] as never);
    fireEvent.press(await screen.findByTestId('dialog-confirm'));
  };

  server.refuses('/api/v1/users/ban', 'Not now.', { method: 'POST' });
  await lock();
  await waitFor(() => expect(reasons()).toEqual(['I lost my phone']));
  // A refusal must not change the status, so the form is still there.
  expect(screen.queryByTestId('deactivated')).not.toBeOnTheScreen();

  const text = screen.getByPlaceholderText('Tell us what happened');
  fireEvent.press(screen.getByTestId('reason-other'));
  fireEvent.press(screen.getByRole('button', { name: 'Lock my account' }));
  expect(screen.getByText("This can't be empty.")).toBeOnTheScreen();
  fireEvent.changeText(text, 'A stranger is in it');
  // Away and back without typing again: the words sent later must be those that were kept.
  fireEvent.press(screen.getByTestId('reason-lost-my-phone'));
  fireEvent.press(screen.getByTestId('reason-other'));
  // The delay leaves a moment in which the dialog can be seen waiting.
  server.answers('/api/v1/users/ban', { ...me, status: 'banned' }, { method: 'POST', delay: 50 });
  await lock();
  expect(screen.getByTestId('dialog-cancel')).toBeDisabled(); // it is on its way: nobody has to wonder
  expect(await screen.findByTestId('deactivated')).toBeOnTheScreen();
  expect(reasons()).toEqual(['I lost my phone', 'A stranger is in it']);
});
