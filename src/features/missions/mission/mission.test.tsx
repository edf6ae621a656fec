/*
 * Opens the whole mission page against a pretend server and checks what a reader sees and what is
 * sent. `open` prepares the answers for mission 34 and waits until its story is shown, so each
 * test that uses it starts from a loaded page. Socket news and a bad line are played by
 * dispatching the socket's own actions to the store.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { messagesMissed, socketMessageReceived } from '@/core/socket';
import { openPage } from '@/testing/openPage';
import { server } from '@/testing/server';
import { mission } from '../example';
import type { Mission } from '../records';
import * as missionPage from '.';

const PATH = '/api/v1/my_missions/34';
/**
 * An empty history that is also its last page, so nothing more is asked for.
 */
const noHistory = { history_missions: [], meta: { current_page: 1, total_pages: 1 } };

/** As Linh does, who works on it, unless somebody else reads. */
async function open(facts: Partial<Mission> = {}, username = 'linh') {
  // Answers have to be in place before the page opens, as it loads at once.
  server.answers(PATH, mission(facts));
  server.answers(`${PATH}/history_missions`, noHistory);
  server.answers('/api/v1/mission_messages', { mission_messages: [] });
  const page = openPage(missionPage, { id: '34' }, { username });
  await screen.findByTestId('mission-story');
  return page;
}
/**
 * Gives null instead of throwing when there is no such button, which lets it serve as a filter
 * below.
 */
const button = (name: string) => screen.queryByRole('button', { name });
const sent = () => server.requests.filter(({ method }) => method === 'POST').map(({ path }) => path);

const commands = ['Request review', 'Ask for changes', 'Accept and pay', 'Cancel mission', 'Report a problem'];
// Each row has a status, a reader and the buttons expected, in the order of `commands`. Linh does
// the work, minhanh asked for it: with 'reviewing' only minhanh can decide, and a finished or
// cancelled mission leaves neither of them a button.
test.each<[Mission['status'], string, string[]]>([
  ['in_progress', 'linh', ['Request review', 'Cancel mission', 'Report a problem']],
  ['reviewing', 'linh', ['Cancel mission', 'Report a problem']],
  ['changes_requested', 'linh', ['Request review', 'Cancel mission', 'Report a problem']],
  ['completed', 'linh', []],
  ['in_progress', 'minhanh', ['Report a problem']],
  ['reviewing', 'minhanh', ['Ask for changes', 'Accept and pay', 'Report a problem']],
  ['cancelled', 'minhanh', []],
])('a mission that is %s offers %s what can be done', async (status, reader, expected) => {
  await open({ status }, reader);
  expect(commands.filter(button)).toEqual(expected);
});

test('work is handed in once, however often the button is pressed', async () => {
  await open();
  // The delay keeps the first request under way while the second press comes.
  server.answers(`${PATH}/request_review`, mission({ status: 'reviewing' }), { method: 'POST', delay: 50 });
  fireEvent.press(button('Request review') as never);
  fireEvent.press(button('Request review') as never);
  await screen.findByText('In review');
  expect(sent()).toEqual([`${PATH}/request_review`]);
});

test('a refused payment leaves the question open and the mission as it was', async () => {
  await open({ status: 'reviewing' }, 'minhanh');
  server.refuses(`${PATH}/complete`, 'Not now', { method: 'POST' });
  fireEvent.press(button('Accept and pay') as never);
  fireEvent.press(screen.getByTestId('dialog-confirm'));
  // The request must be out first: a button that is enabled before that says nothing about the
  // refusal.
  await waitFor(() => expect(sent()).toHaveLength(1));
  await waitFor(() => expect(screen.getByTestId('dialog-confirm')).toBeEnabled());
  expect(screen.getByText('In review')).toBeOnTheScreen();
});

test('the page follows its own mission, and what was missed on a bad line', async () => {
  const { store } = await open();
  const hear = (news: Mission) => {
    // Made as the routine's join makes it: user id 3, then the mission's id.
    const channel = '3:mission_34';
    const data = { channel, event: 'updated', mission: news };
    act(() => void store.dispatch(socketMessageReceived({ eventFullName: `socket:${channel}:updated`, data })));
  };
  // News of mission 35 arrives on the channel of 34. The slice compares ids, so the page must not
  // move.
  hear(mission({ id: 35, status: 'cancelled' }));
  expect(screen.getByText('In progress')).toBeOnTheScreen();
  hear(mission({ status: 'changes_requested' }));
  await screen.findByText('Changes asked for');

  // The server has moved on without a socket message; only the fetch after messagesMissed can
  // bring 'Done'.
  server.answers(PATH, mission({ status: 'completed' }));
  act(() => void store.dispatch(messagesMissed()));
  await screen.findByText('Done');
});

test('one mission leads to another, and each shows what is its own', async () => {
  const earlier = mission({ id: 20, title: 'An old one', status: 'completed' });
  const { turnTo } = await open();
  // For these 30 ms the slice still holds mission 34, and its story must not appear under the
  // address of 20.
  server.answers('/api/v1/my_missions/20', earlier, { delay: 30 });
  server.answers('/api/v1/my_missions/20/history_missions', {
    ...noHistory,
    history_missions: [mission({ id: 19, title: 'The first one' })],
  });
  turnTo({ id: '20' });
  expect(screen.queryByTestId('mission-story')).toBeNull();
  await screen.findByText('The first one');
  expect(screen.getByText('Done')).toBeOnTheScreen();
});

test('a mission that could not be loaded comes by itself with the connection', async () => {
  // `open` would wait here for a story that cannot come, so the page is opened directly.
  server.isAway();
  const { store } = openPage(missionPage, { id: '34' }, {});
  await screen.findByText('Try again');
  server.answers(PATH, mission());
  act(() => void store.dispatch(messagesMissed()));
  await screen.findByTestId('mission-story');
});
