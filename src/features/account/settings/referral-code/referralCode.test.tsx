/*
 * Runs the page with its own slice and routine against prepared server answers, and collects the
 * notices through a toaster of its own. It reads the warning on the page first, then saves a code
 * and reads the notice.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { setCurrentUser } from '@/core/session/actions';
import { currentUserSlice } from '@/core/session/slice';
import { setToaster } from '@/core/toast';
import { renderApp } from '@/testing/renderApp';
import { server } from '@/testing/server';
import ReferralCodePage, { features } from '.';

// The toaster outlives a test, so it is taken away lest later notices land in this list.
afterEach(() => setToaster(undefined));

test('whoever has traded reads before and after that a code brings no reward any more', async () => {
  const notices: string[] = [];
  setToaster({ show: message => void notices.push(String(message)), hide: () => {} });
  const me = { id: 3, username: 'linh', email: 'linh@example.com' };
  const { store } = renderApp(<ReferralCodePage />, { slices: [currentUserSlice] }, ...features);
  // The form needs a user. This one has no code, so any typed name differs from the saved one and
  // enables the button.
  act(() => void store.dispatch(setCurrentUser(me)));
  expect(screen.getByText(/after your first trade, it brings no reward/)).toBeOnTheScreen();

  server.answers('/api/v1/users/update_referral_code', {}, { method: 'PUT' });
  fireEvent.changeText(screen.getByLabelText('Referral code or username'), 'minhanh');
  fireEvent.press(screen.getByRole('button', { name: 'Save' }));
  // Comparing the whole list also proves that there was just one notice.
  await waitFor(() => expect(notices).toEqual([expect.stringMatching(/already traded, this brings no reward/)]));
});
