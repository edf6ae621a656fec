/*
 * Opens the VPN page with a given user and a faked server. One test tries a wrong and then a right
 * code, the other saves a list of addresses; both check what the screen shows against what the
 * server was told or answered.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { setCurrentUser } from '@/core/session/actions';
import { currentUserSlice } from '@/core/session/slice';
import { renderApp } from '@/testing/renderApp';
import { server } from '@/testing/server';
import VpnAccessPage, { features } from '.';

function open(user: object) {
  const { store } = renderApp(<VpnAccessPage />, { slices: [currentUserSlice] }, ...features);
  // The email is needed: without it the page takes the user as not loaded and shows no switch.
  const me = { id: 3, username: 'linh', email: 'linh@example.com', authenticator_enabled: true, ...user };
  act(() => void store.dispatch(setCurrentUser(me)));
}
const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));

test('VPN access shows as on only when the server has turned it on', async () => {
  open({});
  fireEvent(screen.getByTestId('vpn-access'), 'valueChange', true);
  // Moving the switch has only opened the code form.
  expect(screen.getByText('Off')).toBeOnTheScreen();

  // A wrong code comes as an ordinary answer with vpn_access false, not as a failed request.
  server.answers('/api/v1/vpn_access/enable', { vpn_access: false }, { method: 'POST' });
  fireEvent.changeText(screen.getByLabelText('Authenticator code'), '111111');
  press('Turn on now');
  await waitFor(() => expect(server.requests.some(({ method }) => method === 'POST')).toBe(true));
  // The second try has to wait for this, as a request made during the first would be dropped.
  await waitFor(() => expect(screen.getByRole('button', { name: 'Turn on now' })).toBeEnabled());
  expect(screen.getByText('Off')).toBeOnTheScreen();

  server.answers('/api/v1/vpn_access/enable', { vpn_access: true }, { method: 'POST' });
  fireEvent.changeText(screen.getByLabelText('Authenticator code'), '222222');
  press('Turn on now');
  expect(await screen.findByText('On')).toBeOnTheScreen();
  expect(screen.queryByLabelText('Authenticator code')).not.toBeOnTheScreen();
});

test('allowed addresses are saved as typed, and only when they are some', async () => {
  open({ vpn_access: true });
  server.answers('/api/v1/vpn_access/whitelist_ips', true, { method: 'POST' });
  const save = () => screen.getByRole('button', { name: 'Save' });
  // No list is saved, which counts as "any", and nothing has been changed yet.
  expect(save()).toBeDisabled();

  fireEvent.press(screen.getByTestId('vpn-specific-ips'));
  // Choosing the other option enabled the button, though the text is empty; the press brings up
  // the error.
  fireEvent.press(save());
  expect(screen.getByText("This can't be empty.")).toBeOnTheScreen();
  const list = screen.getByLabelText('Allow only VPNs with these IP addresses', { exact: true });
  fireEvent.changeText(list, '1.0.0.1, 1.0.0.2');
  fireEvent.press(save());
  // The saved text now equals the typed one, so there is nothing left to save.
  await waitFor(() => expect(save()).toBeDisabled());
  const { body } = server.requests.find(({ path }) => path.endsWith('whitelist_ips')) ?? {};
  expect(body).toMatchObject({ ips: '1.0.0.1, 1.0.0.2' });
});
