/*
 * Runs the tasker and requester dashboards against a fake server. Each test first sets the
 * answers, then opens a page, presses or changes the address, and checks the screen, the notices
 * and the requests that were sent. The answers must be set before the step that asks for them.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { openPage } from '@/testing/openPage';
import { server } from '@/testing/server';
import { mission } from '../example';
import type { MissionOffer } from '../records';
import * as requesterPage from './requester';
import * as taskerPage from './tasker';

const LIST = '/api/v1/my_missions';
const onePage = { current_page: 1, total_pages: 1 };
/**
 * The paths of the requests sent so far with one method, in the order in which the server recorded
 * them.
 */
const asked = (method = 'GET') => server.requests.filter(one => one.method === method).map(({ path }) => path);

// "toString" is a property of every plain object, so it would slip through a careless lookup by
// key; here it has to end at wip.
test('an address with an unknown tab opens the first one, and each tab has its own list', async () => {
  server.answers(`${LIST}?page=1&status=wip`, { my_missions: [mission({ title: 'Film it' })], meta: onePage });
  server.refuses(`${LIST}?page=1&status=completed`, 'Too busy');
  const { moves, turnTo } = openPage(taskerPage, { status: 'toString' }, {});
  await screen.findByText('Film it');

  fireEvent.press(screen.getByText('Done'));
  expect(moves.at(-1)).toMatchObject({ payload: { status: 'completed', type: 'missions' } });
  turnTo({ status: 'completed' });
  await screen.findByText('Too busy');
  turnTo({ status: 'wip' });
  // The failure of the completed tab must leave the wip list alone, so its mission is there at
  // once, before the reload has ended.
  expect(screen.getByText('Film it')).toBeOnTheScreen();
  await waitFor(() => expect(screen.queryByRole('progressbar')).not.toBeOnTheScreen());
});

const OFFERS = '/api/v1/my_mission_offers';
const offer = (id: number, title: string): Partial<MissionOffer> => ({
  id,
  title,
  price: '2.5',
  coin_currency: 'usdt',
  total_slots: 3,
});

// The broken filters must count as no countries, which is why the first request carries only the
// page.
test('an offer is deleted once, and stays while somebody works on it', async () => {
  server.answers(OFFERS, { my_mission_offers: [offer(1, 'Old'), offer(2, 'New')], meta: onePage });
  const { notices } = openPage(requesterPage, { type: 'mission-offers', filters: '{broken' }, {});
  await screen.findByText('Old');
  expect(asked()).toContain(`${OFFERS}?page=1`);

  // The index counts the Delete buttons on the screen, from the top.
  const remove = (index: number) => {
    fireEvent.press(screen.getAllByRole('button', { name: 'Delete' })[index] as never);
    fireEvent.press(screen.getByTestId('dialog-confirm'));
  };
  server.refuses(`${OFFERS}/1`, 'Someone is working on this mission.', { method: 'DELETE' });
  remove(0);
  await waitFor(() => expect(notices).toEqual(['Someone is working on this mission.']));
  expect(screen.getByText('Old')).toBeOnTheScreen();

  server.answers(`${OFFERS}/2`, true, { method: 'DELETE' });
  // The refused offer 1 is still on the screen, so offer 2 has index 1.
  remove(1);
  await waitFor(() => expect(screen.queryByText('New')).not.toBeOnTheScreen());
  expect(asked('DELETE')).toEqual([`${OFFERS}/1`, `${OFFERS}/2`]);
});

// A 504 leaves open whether the offer was deleted. The answer for its edit address settles it: 404
// means that it is gone, 200 that it still exists. Either way the user gets exactly one notice.
test.each([
  ['gone', 404, true],
  ['still there', 200, false],
])('after a delete without an answer an offer that is %s tells how it went', async (_, status, isDeleted) => {
  server.answers(OFFERS, { my_mission_offers: [offer(1, 'Old')], meta: onePage });
  const { notices } = openPage(requesterPage, { type: 'mission-offers' }, {});
  await screen.findByText('Old');
  server.refuses(`${OFFERS}/1`, 'No answer', { method: 'DELETE', status: 504 });
  server.answers(`${OFFERS}/1/edit`, offer(1, 'Old'), { status });
  fireEvent.press(screen.getByRole('button', { name: 'Delete' }));
  fireEvent.press(screen.getByTestId('dialog-confirm'));
  await waitFor(() => expect(notices).toHaveLength(1));
  expect(screen.queryByText('Old') === null).toBe(isDeleted);
  expect(notices.includes('Your mission has been deleted.')).toBe(isDeleted);
});

// Both halves of the dashboard are covered: first the offers with the countries from the address,
// then the missions with is_requester in the query.
test('the countries of an address choose the offers, and requesters see what is done for them', async () => {
  server.answers(OFFERS, { my_mission_offers: [], meta: onePage });
  const { turnTo } = openPage(requesterPage, { filters: '{"country_codes":["vn","ng"]}' }, {});
  await screen.findByText('No missions here yet.');
  expect(asked().some(path => path.includes('country_codes'))).toBe(true);

  server.answers(LIST, { my_missions: [mission()], meta: onePage });
  turnTo({ type: 'missions', status: 'reviewing' });
  await screen.findByText('Taken on by: linh');
  expect(asked()).toContain(`${LIST}?is_requester=true&page=1&status=reviewing`);
});
