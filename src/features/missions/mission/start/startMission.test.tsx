/*
 * Checks the page before a mission begins: whom it lets start, and that starting happens once. The
 * offer comes from a pretend server, and `moves` records where the page leads.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { openPage } from '@/testing/openPage';
import { server } from '@/testing/server';
import { mission, missionOffer } from '../../example';
import type { MissionOffer } from '../../records';
import * as start from '.';

test.each<[string, Partial<MissionOffer>, string]>([
  ['is over', { expired: true }, 'This mission is over. No one can start it any more.'],
  ['is full', { wip_count: 9 }, 'All places in this mission are taken.'],
  ['one has begun', { current_user_mission_id: 34 }, 'Go to your mission'],
])('a mission that %s promises no money and cannot be started', async (_, facts, words) => {
  server.answers('/api/v1/mission_offers/12', missionOffer(facts));
  openPage(start, { missionOfferId: '12' }, {});
  expect(await screen.findByText(words)).toBeOnTheScreen();
  // Looked for only after the expected words are there, so a page still loading cannot pass.
  expect(screen.queryByText('Start this mission')).toBeNull();
  expect(screen.queryByText(/has already locked/)).toBeNull();
});

test('a mission is started once, and its page takes the place of this one', async () => {
  server.answers('/api/v1/mission_offers/12', missionOffer());
  server.answers('/api/v1/my_missions', mission(), { method: 'POST', delay: 20 });
  const { moves } = openPage(start, { missionOfferId: '12' }, {});
  const begin = await screen.findByRole('button', { name: 'Start this mission' });
  // Both presses fall into one act, so the second comes before the button is drawn as loading. The
  // routine itself has to drop it.
  await act(async () => {
    fireEvent.press(begin);
    fireEvent.press(begin);
  });
  // With `redirect`, going back does not lead to the start page again.
  await waitFor(() => expect(moves).toEqual([{ type: 'root.mission', payload: { id: 34, redirect: true } }]));
  expect(server.requests.filter(({ method }) => method === 'POST')).toHaveLength(1);
});
