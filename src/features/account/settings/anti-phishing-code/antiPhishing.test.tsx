/*
 * Follows one user through three attempts on the same page: a new code that is too short, a
 * refused authenticator code, and a success. The steps build on each other, as the fields keep
 * what was entered before.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { setCurrentUser } from '@/core/session/actions';
import { currentUserSlice } from '@/core/session/slice';
import { renderApp } from '@/testing/renderApp';
import { server } from '@/testing/server';
import AntiPhishingCodePage, { features } from '.';

test('a code of the wrong form is not sent, and a refused authenticator code leaves all as it was', async () => {
  const { store } = renderApp(<AntiPhishingCodePage />, { slices: [currentUserSlice] }, ...features);
  const me = { id: 3, username: 'linh', email: 'linh@example.com', authenticator_enabled: true };
  // The page gives the form only to a loaded user with an authenticator.
  act(() => void store.dispatch(setCurrentUser(me)));
  const answer = (body: object) => server.answers('/api/v1/anti_phishing_code/create', body, { method: 'POST' });
  const enter = (label: string, text: string) => fireEvent.changeText(screen.getByLabelText(label), text);
  const save = () => fireEvent.press(screen.getByRole('button', { name: 'Save' }));

  enter('Authenticator code', '111111');
  enter('New code', 'abc');
  save();
  // 'abc' has three characters, one short of the least allowed, so even a full authenticator code
  // sends nothing.
  expect(server.requests).toEqual([]);

  // The refusal comes as an ordinary answer with a flag, not as a failed request.
  answer({ wrong_authy: true });
  enter('New code', 'baobab7');
  save();
  expect(await screen.findByText(/^This code isn't right/)).toBeOnTheScreen();
  expect(screen.getByLabelText('New code')).toHaveProp('value', 'baobab7');

  answer({ success: true });
  enter('Authenticator code', '222222');
  save();
  // The field empties because the success callback mounts the form anew.
  await waitFor(() => expect(screen.getByLabelText('New code')).toHaveProp('value', ''));
});
