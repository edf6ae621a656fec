/*
 * Opens the page against a server with prepared answers, presses its buttons and compares the
 * moves, notices and requests that follow. The cases cover both answers, a refusal, a reply whose
 * outcome is unknown, and a link that was answered before.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { openPage } from '@/testing/openPage';
import { server } from '@/testing/server';
import * as page from '.';

/**
 * The token `ab/c` has a slash in it, so this path is met only when the token is escaped to
 * `ab%2Fc` and stays one segment.
 */
const PATH = '/api/v1/mlm_invitations/ab%2Fc';
const linh = { id: 3, username: 'linh' };
const invitation = { token: 'ab/c', inviter_username: 'thanhle', expired_at_timestamp: 1_800_000_000 };
const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));
/**
 * Keeps the query in the path, so one comparison shows both how often an answer was sent and which
 * one.
 */
const replies = () => server.requests.map(({ path }) => path).filter(path => path.includes('reply'));

test.each([
  ['Accept', 'true', { type: 'root.mlm', payload: { group: 'profile' } }],
  ['Decline', 'false', { type: 'root.landing', payload: { mode: 'home' } }],
])('%s is said once, whatever is pressed meanwhile, and leads on', async (button, accepted, place) => {
  server.answers(PATH, { invitation }, { method: 'POST' });
  // The delay keeps the first reply on its way while the further presses come.
  server.answers(`${PATH}/reply`, {}, { method: 'POST', delay: 20 });
  server.answers('/api/v1/users/me', linh);
  server.answers('/api/v1/loyalties/profile', {});
  const { moves } = openPage(page, { token: 'ab/c' }, linh);
  expect(await screen.findByText('thanhle invites you to become a distributor')).toBeOnTheScreen();
  press(button);
  // Presses the same button again and the other one too: neither may send a second request or
  // change where the reader is led.
  for (const name of ['Accept', 'Decline']) press(name);
  await waitFor(() => expect(moves).toEqual([place]));
  expect(replies()).toEqual([`${PATH}/reply?accepted=${accepted}`]);
});

test('a refused answer is told, and can be given again', async () => {
  server.answers(PATH, { invitation }, { method: 'POST' });
  server.refuses(`${PATH}/reply`, 'This invitation has expired.', { method: 'POST' });
  const { moves, notices } = openPage(page, { token: 'ab/c' }, linh);
  await screen.findByText(/thanhle/);
  press('Accept');
  await waitFor(() => expect(notices).toEqual(['This invitation has expired.']));
  expect(moves).toEqual([]);
  expect(screen.getByRole('button', { name: 'Accept' })).toBeEnabled();
});

test('when the answer to an acceptance got lost, the record says whether it counts', async () => {
  server.answers(PATH, { invitation }, { method: 'POST' });
  // A 502 leaves open whether the acceptance was carried out. The routine then asks for the user,
  // and `mlm_enabled: true` in the next answer settles it.
  server.refuses(`${PATH}/reply`, 'The servers are busy.', { method: 'POST', status: 502 });
  server.answers('/api/v1/users/me', { ...linh, mlm_enabled: true });
  server.answers('/api/v1/loyalties/profile', {});
  const { moves, notices } = openPage(page, { token: 'ab/c' }, linh);
  await screen.findByText(/thanhle/);
  press('Accept');
  await waitFor(() => expect(moves).toEqual([{ type: 'root.mlm', payload: { group: 'profile' } }]));
  // The reader sees no notice, and the acceptance isn't posted a second time.
  expect([notices, replies().length]).toEqual([[], 1]);
});

test('whoever opens the link of an answered invitation is led to their network', async () => {
  // Here the loading itself is refused, while the user's record already has `mlm_enabled`.
  server.refuses(PATH, "You've already answered this invitation.", { method: 'POST' });
  openPage(page, { token: 'ab/c' }, { ...linh, mlm_enabled: true });
  expect(await screen.findByText('Your network')).toBeOnTheScreen();
});
