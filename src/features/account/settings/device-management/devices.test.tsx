/*
 * Drives the page against a test server, from the menu through the dialog to the request and what
 * the row shows afterwards. The first test takes one logout through cancelling, refusal and
 * success; the second opens two histories of which one fails.
 */
import { fireEvent, screen, waitFor, within } from '@testing-library/react-native';
import { locationSlice } from '@/core/location';
import { renderApp } from '@/testing/renderApp';
import { server } from '@/testing/server';
import DevicesPage, { features } from '.';

/**
 * These three cover the menu's cases: here is trusted and active, lost is only active and can just
 * be logged out, old is neither and has no menu.
 */
const here = { id: 1, displayed_name: 'Chrome on Windows', trusted: true, is_active: true, current_device: true };
const lost = { id: 2, displayed_name: 'Galaxy A15', trusted: false, is_active: true };
const old = { id: 3, displayed_name: 'Safari on iOS', trusted: false, is_active: false };
const posts = () => server.requests.filter(({ method }) => method === 'POST').length;

test('a lost device is logged out when the server says so', async () => {
  server.answers('/api/v1/trusted_devices', { trusted_devices: [here, lost, old], meta: { total_pages: 1 } });
  renderApp(<DevicesPage />, { slices: [locationSlice] }, ...features);
  // Looks the row up anew on each call and waits for it, so a check doesn't hold on to an earlier
  // drawing.
  const item = async (id: number) => within(await screen.findByTestId(`device-${id}`));
  expect((await item(1)).getByText('Trusted')).toBeOnTheScreen();
  expect((await item(1)).getByText('This device')).toBeOnTheScreen();
  expect((await item(3)).queryByRole('button', { name: 'More' })).not.toBeOnTheScreen();

  const logOut = async (answer: 'Confirm' | 'Cancel') => {
    fireEvent.press((await item(2)).getByRole('button', { name: 'More' }));
    // Device 2 isn't trusted, so there is no trust to end.
    expect(screen.queryByRole('menuitem', { name: 'Stop trusting' })).not.toBeOnTheScreen();
    fireEvent.press(await screen.findByRole('menuitem', { name: 'Log out' }));
    fireEvent.press(await screen.findByRole('button', { name: answer }));
  };
  await logOut('Cancel');
  // Cancelling closes the dialog without a dispatch, so nothing may have been sent.
  expect(posts()).toBe(0);

  server.refuses('/api/v1/trusted_devices/2/logout', 'Not now.', { method: 'POST' });
  await logOut('Confirm');
  await waitFor(() => expect(posts()).toBe(1));
  // The refusal has to clear the updating mark: the spinner goes, the menu is back, and the logout
  // can be tried again.
  expect(await (await item(2)).findByRole('button', { name: 'More' })).toBeOnTheScreen();

  // The answer turns is_active off. With trusted false as well, nothing is left to do and the menu
  // goes.
  server.answers('/api/v1/trusted_devices/2/logout', { ...lost, is_active: false }, { method: 'POST' });
  await logOut('Confirm');
  await waitFor(() => expect(posts()).toBe(2));
  await waitFor(async () => expect((await item(2)).queryByRole('button', { name: 'More' })).not.toBeOnTheScreen());
});

test('each device has its own history, which can fail alone', async () => {
  server.answers('/api/v1/trusted_devices', { trusted_devices: [here, lost], meta: { total_pages: 1 } });
  const login = { ip: '113.161.84.12', country_name: 'Vietnam', created_at: '2027-01-01T08:00:00Z' };
  // Without total_pages the history counts as a single page.
  server.answers('/api/v1/trusted_devices/1/recent_used_ips', { recent_used_ips: [login], meta: {} });
  server.refuses('/api/v1/trusted_devices/2/recent_used_ips', 'Not now.');
  renderApp(<DevicesPage />, { slices: [locationSlice] }, ...features);
  await screen.findByTestId('devices');
  for (const button of screen.getAllByRole('button', { name: 'Login history' })) fireEvent.press(button);
  expect(await screen.findByText('113.161.84.12')).toBeOnTheScreen();
  // The refusal for device 2 shows beside the address of device 1, which proves that their states
  // are kept apart.
  expect(await screen.findByText('Not now.')).toBeOnTheScreen();
});
