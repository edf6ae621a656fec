/*
 * The group mining section is mounted here against a scripted server, driven by presses, typed
 * text, dispatched actions and made-up socket messages, and judged by the screen, the notices, the
 * requests and the slices. Tests that show the page start with `open`, which lays down default
 * answers first. A later answer for the same path takes the place of the default, so it has to be
 * set before the press, message or action that makes the page ask for it. Delays on answers and
 * real waits decide what arrives first where a test is about order.
 */
import { act, fireEvent, screen, waitFor, within } from '@testing-library/react-native';
import { takeEvery } from 'typed-redux-saga';
import { setEnvConfig } from '@/core/env/globals';
import { fileUploadFeature } from '@/core/file-upload';
import { locationChanged } from '@/core/location/actions';
import { setAfterLoginState } from '@/core/session/actions';
import type { CurrentUserRecord } from '@/core/session/records';
import { firstConnected, socketMessageReceived } from '@/core/socket';
import { type RootState, reinitializeReducers } from '@/core/store';
import { setHideBalance } from '@/features/wallet/dashboard/wallets/actions';
import * as filePicker from '@/platform/filePicker';
import type { PickedFile } from '@/platform/records';
import { openPage } from '@/testing/openPage';
import { server } from '@/testing/server';
import { analyseKovra } from '../actions';
import { GroupMiningSection, roomsFeature } from '.';
import { createMiningRoom, minerFriends, miningRooms } from './actions';
import { calculateRuleUrl, calculateSharedImage } from './articles';
import { challengeRoomSlice } from './challenge/slice';
import { miningRoomTemplatesSlice } from './create/slice';
import { selectFriendsList } from './friends/slice';
import { minerInfoSlice } from './own/slice';
import type { MinerInfo, MiningRoom } from './records';

const path = '/api/v1/mining_rooms';

/**
 * Three of five places are taken. One veteran is lacking (3 needed, 2 there) and no newbie (1
 * needed, 1 there); the waiting text further down counts on that. `facts` are spread last, so they
 * win over the defaults.
 */
const room = (id: number, facts: Partial<MiningRoom> = {}): MiningRoom => ({
  id,
  avatar_url: '/room.png',
  is_challenge: false,
  is_private: false,
  reward: '10',
  total_kovra: '10',
  newbie: 1,
  newbie_need: 1,
  veteran: 2,
  veteran_need: 3,
  number_miner_now: 3,
  number_miner_max: 5,
  is_full: false,
  ...facts,
});
/**
 * Somebody who is in no room. The `kovra_total` of 3.2 is the figure that the notice names once a
 * room has paid, so changing it here breaks that expectation.
 */
const miner = (facts: Partial<MinerInfo> = {}): MinerInfo => ({
  current_room: null,
  members: [],
  is_mining: false,
  mining_ends_at_timestamp: null,
  closes_at_timestamp: null,
  has_expired: false,
  is_newbie: false,
  kovra_reward_lock: '0',
  miner_receive: {
    kovra_per_miner: '2',
    kovra_invite_newbie: '1',
    kovra_invite_new_signup: '0.2',
    kovra_bonus_newbie_join: '0.5',
    kovra_total: '3.2',
  },
  ...facts,
});
/**
 * The envelope of a list that fits on one page. Called with nothing it is an empty list:
 * `total_items` is then 0.
 */
const listed = (...mining_rooms: object[]) => ({
  mining_rooms,
  meta: { current_page: 1, total_pages: 1, total_items: mining_rooms.length },
});
/**
 * The id matters: the news about linh's own room come on the channel `3:mining_room`.
 */
const linh = { id: 3, username: 'linh', country_code: 'vn' };

/**
 * Without a user the page is opened by a stranger. The answers come before `openPage`, because the
 * page loads its data as soon as it is mounted. `info` is what the server tells about the user, by
 * default somebody without a room.
 */
function open(user?: Partial<CurrentUserRecord>, info = miner()) {
  server.answers(`${path}/list_rooms`, listed(room(11), room(12)));
  server.answers(`${path}/miner_info`, info);
  server.answers(`${path}/challenge_room`, { challenge_room: null, expired_at: null });
  server.answers(`${path}/latest_challenge_ranking`, { top_ranking: [] });
  const afterLogin: unknown[] = [];
  const askForBalance = jest.fn();
  // A feature that only listens: it writes down where the user wants to be after the login and
  // counts the requests for new mining figures. The tests read both from what `open` returns.
  const noteWishes = {
    routines: {
      *noteWishes() {
        yield* takeEvery(setAfterLoginState, ({ payload }) => void afterLogin.push(payload));
        yield* takeEvery(analyseKovra, askForBalance);
      },
    },
  };
  const page = openPage(
    { default: GroupMiningSection, features: [roomsFeature, fileUploadFeature, noteWishes] },
    {},
    user,
  );
  // Plays a message of the socket. `act` lets the screen catch up before `hear` returns, so a test
  // can look at the result on the next line without waiting.
  const hear = (channel: string, facts: object) => {
    const data = { channel, event: 'update', ...facts };
    act(() => void page.store.dispatch(socketMessageReceived({ eventFullName: `socket:${channel}:update`, data })));
  };
  return { ...page, afterLogin, askForBalance, hear };
}
/**
 * `queryAll` gives an empty list where nothing is found, so no rows count as 0 and don't throw.
 */
const rows = () => screen.queryAllByTestId('item-list-rooms').length;
/**
 * The part may stand anywhere in the path, so `list_rooms` finds the requests with a query as well
 * as those without.
 */
const asked = (part: string) => server.requests.filter(one => one.path.includes(part));
/**
 * Real time passes here, no faked clock. It is for proving that something does not happen, where
 * there is nothing that `waitFor` could wait for.
 */
const wait = (ms: number) => act(() => new Promise(resolve => setTimeout(resolve, ms)));

// Changes from the socket reach rows that are already listed, and joining as a stranger leads to
// the login with a way back to this section.
test('a stranger looks at the rooms as they fill; who wants to join logs in and comes back', async () => {
  const { hear, moves, afterLogin } = open();
  await waitFor(() => expect(rows()).toBe(2));
  hear('mining_rooms', room(12, { number_miner_now: 4 }));
  // Room 99 is not in the loaded list and must not get into it by a message. If it did, two rows
  // would be left below when room 12 fills up, not one.
  hear('mining_rooms', room(99, { number_miner_now: 1 }));
  expect(screen.getByText('4 / 5')).toBeOnTheScreen();
  hear('mining_rooms', room(12, { is_full: true }));
  expect(rows()).toBe(1);

  // Both ways to join take a stranger to the login and send nothing to the server.
  fireEvent.press(screen.getByRole('button', { name: 'Join room 11' }));
  fireEvent.press(screen.getByRole('button', { name: 'Quick join' }));
  expect(moves.map(({ type }) => type)).toEqual(['root.login', 'root.login']);
  expect(afterLogin[0]).toMatchObject({ type: 'root.landing', payload: { mode: 'kovra', is_mining_group: true } });
  // What belongs to an account is not even asked for, although `open` has an answer ready for
  // `miner_info`.
  for (const own of ['miner_info', 'friends_list', 'locked_rooms', 'join_room']) expect(asked(own)).toEqual([]);
});

test('whose room has closed without them reads nothing as if it still waited', async () => {
  open(linh, miner({ has_expired: true }));
  fireEvent.press(await screen.findByText("Your last room didn't fill up in time"));
  expect(await screen.findByText(/closes without a reward/)).toBeOnTheScreen();
  // The text for a room that has run out of time and the one for a room that still waits exclude
  // each other.
  expect(screen.queryByText(/there still/)).toBeNull();
});

test('a room is found by its id, and an empty field brings all of them back', async () => {
  const { store } = open();
  await waitFor(() => expect(rows()).toBe(2));
  // This answer belongs to the search for room 12. Requests with `page` and `per_page` still get
  // the two rooms that `open` has set for the bare path.
  server.answers(`${path}/list_rooms?room_id=12`, listed(room(12)));
  const field = within(screen.getByTestId('group-mining')).getByRole('searchbox');
  // The two changes follow each other at once, and only the last becomes a request: the list below
  // has three paths, and none of them with `room_id=1`.
  fireEvent.changeText(field, '1');
  fireEvent.changeText(field, '12');
  await waitFor(() => expect(rows()).toBe(1));
  fireEvent.changeText(field, '');
  await waitFor(() => expect(rows()).toBe(2));
  const all = `${path}/list_rooms?page=1&per_page=5`;
  expect(asked('list_rooms').map(one => one.path)).toEqual([all, `${path}/list_rooms?room_id=12`, all]);

  // An invitation that is opened while the rooms are shown.
  const invited = { type: 'root.landing', payload: {}, query: { room_id: 12 }, search: '', pathname: '' };
  // The page is already open, so the id has to be picked up from the change of location. It
  // narrows the list and also fills the search field, as text.
  act(() => void store.dispatch(locationChanged(invited)));
  await waitFor(() => expect(rows()).toBe(1));
  expect(within(screen.getByTestId('group-mining')).getByRole('searchbox')).toHaveDisplayValue('12');
});

test('whoever follows the link of a member is let in by it, also where nobody else is', async () => {
  const { store } = open(linh);
  // The answer is tied to both parameters. A request that lost `invited_by` on the way would not
  // get the private room.
  server.answers(`${path}/list_rooms?room_id=40&invited_by=chidi`, listed(room(40, { is_private: true })));
  server.answers(`${path}/join_room`, miner({ current_room: room(40), members: ['chidi', 'linh'] }), {
    method: 'POST',
  });
  // The same object serves as the query of the link and as the expected body of the join: the name
  // of the inviting member must travel from one to the other.
  const query = { room_id: 40, invited_by: 'chidi' };
  act(
    () => void store.dispatch(locationChanged({ type: 'root.landing', payload: {}, query, search: '', pathname: '' })),
  );
  fireEvent.press(await screen.findByRole('button', { name: 'Join room 40' }));
  await waitFor(() => expect(asked('join_room')).toMatchObject([{ body: query }]));
});

test('a list that failed says so and not that there are no rooms; one that has run thin is loaded anew', async () => {
  const { hear, store } = open();
  await waitFor(() => expect(rows()).toBe(2));
  // With both rooms full no row is left. That makes the page ask again, and the server still
  // answers with 11 and 12 open, so two rows come back.
  for (const id of [11, 12]) hear('mining_rooms', room(id, { is_full: true }));
  await waitFor(() => expect(rows()).toBe(2));

  server.refuses(`${path}/list_rooms`, 'Closed for an hour.');
  act(() => void store.dispatch(miningRooms.request({ page: 1 })));
  expect(await screen.findByText('Closed for an hour.')).toBeOnTheScreen();
  // A failed request leaves the list without an answer, which is not the same as an empty one.
  // Both texts together would contradict each other.
  expect(screen.queryByText('No open rooms right now.')).toBeNull();
});

// One room from its making to its pay: choosing a template, an answer that gets lost, members who
// arrive, mining, and the end.
test('whoever opens a room is in it, also when the answer got lost, and sees who comes and when it has paid', async () => {
  const { hear, store, askForBalance, notices } = open(linh);
  const template = { name: 'Five', number_miner_max: 5, newbie_need: 1, veteran_need: 3, reward: '10' };
  const templates = [1, 2, 3].map(id => ({ ...template, id }));
  server.answers(`${path}/room_templates`, templates);
  fireEvent.press(await screen.findByTestId('create-new-mining-room'));
  // Template 3 is pressed after 2 and takes the choice over from it, so exactly one stays
  // selected.
  for (const id of [2, 3]) fireEvent.press(await screen.findByTestId(`room-template-${id}`));
  const chosen = () => miningRoomTemplatesSlice.select(store.getState() as RootState).miningRoomTemplatesList;
  expect(chosen().map(one => one.selected)).toEqual([false, false, true]);

  // A 502 leaves open whether the room was made. The answer to `miner_info` settles it: the user
  // is in room 40, so the page shows that room and not a failure.
  server.refuses(`${path}/create_room`, '', { method: 'POST', status: 502 });
  server.answers(`${path}/miner_info`, miner({ current_room: room(40), members: ['linh'] }));
  fireEvent.press(screen.getByTestId('submit-mining-room'));
  // The form goes with the press itself, before any answer can have come.
  expect(screen.queryByTestId('submit-mining-room')).toBeNull();
  const own = await screen.findByTestId('your-room');
  const body = { avatar_url: '', is_private: false, mining_room_template_id: 3 };
  expect(asked('create_room')).toMatchObject([{ method: 'POST', body }]);
  // `toMatchObject` lets further fields pass, so the number of keys is checked as well: these
  // three and nothing else are sent.
  expect(Object.keys(asked('create_room')[0]?.body as object)).toHaveLength(3);
  expect(within(own).getByText('3 / 5')).toBeOnTheScreen();
  // What is lacking is the need less those who are there: 3 - 2 = 1 veteran and 1 - 1 = 0 newbies.
  expect(screen.getByText(/it still needs at least/)).toHaveTextContent(/veterans: 1, newbies: 0/);
  expect(screen.getByText(/^Part of your reward can stay locked/)).toBeOnTheScreen();
  expect(within(own).getByRole('button', { name: 'Invite' })).toBeOnTheScreen();

  const members = ['linh', 'chidi'];
  // The end is in Unix seconds, hence the division by 1000. A minute ahead is long enough for the
  // room to be mining during the whole test.
  const mining = { is_mining: true, mining_ends_at_timestamp: Date.now() / 1000 + 60 };
  hear('3:mining_room', miner({ current_room: room(40, { number_miner_now: 5 }), members, ...mining }));
  expect(screen.getByTestId('room-members')).toHaveTextContent('In this room: linh, chidi');
  expect(within(screen.getByTestId('your-room')).getByText('Mining')).toBeOnTheScreen();
  // The Invite button that was there a moment ago has gone: a room that mines offers nothing to
  // press.
  expect(within(screen.getByTestId('your-room')).queryByRole('button')).toBeNull();
  // The start of mining changes no balance. Only the end does, as the next message shows.
  expect(askForBalance).not.toHaveBeenCalled();
  // A message without a room, after one in which the room was mining, means that it has paid. The
  // room disappears, the figures are asked for once, and the notice names the total of 3.2.
  hear('3:mining_room', miner());
  expect(screen.queryByTestId('your-room')).toBeNull();
  expect(askForBalance).toHaveBeenCalledTimes(1);
  expect(notices.at(-1)).toBe("Your room has mined, and you've earned 3.2 KOVRA.");
});

test('a room that could not be opened or joined leaves everybody where they were, and says why', async () => {
  const { notices, store } = open(linh);
  server.refuses(`${path}/join_room`, 'Room 11 is full.', { method: 'POST' });
  const join = await screen.findByRole('button', { name: 'Join room 11' });
  fireEvent.press(join);
  // The second press comes while the first is still on its way and must not be sent.
  // `toMatchObject` compares the length of arrays, so the single entry below proves one request.
  fireEvent.press(join);
  await waitFor(() => expect(notices).toEqual(['Room 11 is full.']));
  expect(asked('join_room')).toMatchObject([{ body: { room_id: 11 } }]);

  // A refusal without words of its own: the user gets the general message in its place, not an
  // empty notice.
  server.refuses(`${path}/create_room`, '', { method: 'POST' });
  const wish = { avatar_url: '', is_private: true, mining_room_template_id: 1 };
  act(() => void store.dispatch(createMiningRoom.request(wish)));
  await waitFor(() => expect(notices[1]).toBe('Something went wrong on our side. Please try again.'));
  // After the refusal the button works again, so the user can try once more.
  expect(screen.getByTestId('create-new-mining-room')).toBeEnabled();
});

test('a room that somebody opened just before they left is not shown to the next user', async () => {
  const { store } = open(linh);
  await screen.findByTestId('create-new-mining-room');
  // The answer takes 150 ms, so that the user is gone before it arrives.
  server.answers(`${path}/create_room`, miner({ current_room: room(40) }), { method: 'POST', delay: 150 });
  const wish = { avatar_url: '', is_private: true, mining_room_template_id: 1 };
  act(() => void store.dispatch(createMiningRoom.request(wish)));
  // The request has to be on its way before the state is reset; otherwise the test would pass
  // without a late answer.
  await waitFor(() => expect(asked('create_room')).toHaveLength(1));
  act(() => void store.dispatch(reinitializeReducers()));
  // 200 ms outlast the delay of 150, so the late answer has come by the time the slice is read.
  await wait(200);
  // A missing `info` is as good as a `current_room` of null: neither shows the room of the one who
  // left.
  expect(minerInfoSlice.select(store.getState() as RootState).info?.current_room).toBeFalsy();
});

test('a room waits for its picture', async () => {
  open(linh);
  const kind = { id: 1, name: 'Five', number_miner_max: 5, newbie_need: 1, veteran_need: 3, reward: '10' };
  server.answers(`${path}/room_templates`, [kind]);
  const picture = { filename: 'us.png', attachment_full_url: 'https://x/us.png' };
  // The upload takes 300 ms, which leaves time to press the submit button while it runs.
  server.answers('/api/v1/files', picture, { method: 'POST', delay: 300 });
  const file = { name: 'us.png', type: 'image/png', size: 1, address: 'blob:us', part: new Blob() };
  // The picker of the platform is replaced, since no dialog for files can be opened in a test.
  jest.spyOn(filePicker, 'pickFiles').mockResolvedValue([file as PickedFile]);
  fireEvent.press(await screen.findByTestId('create-new-mining-room'));
  fireEvent.press(await screen.findByTestId('room-picture'));
  await screen.findByText('us.png');
  fireEvent.press(screen.getByTestId('submit-mining-room'));
  // The press during the upload is dropped, not kept for later. Only the second one, after the
  // button is enabled again, sends the room, and it carries the address that the upload gave.
  expect(asked('create_room')).toEqual([]);
  await waitFor(() => expect(screen.getByTestId('submit-mining-room')).toBeEnabled());
  fireEvent.press(screen.getByTestId('submit-mining-room'));
  await waitFor(() => expect(asked('create_room')).toMatchObject([{ body: { avatar_url: 'https://x/us.png' } }]));
});

test('whoever got in is in, although the wish arrived twice; news are newer than slow answers', async () => {
  const { hear, notices, store } = open(linh);
  const mining = { is_mining: true, mining_ends_at_timestamp: Date.now() / 1000 + 60 };
  const quickJoin = await screen.findByRole('button', { name: 'Quick join' });
  // The refusal says that the user is already in, as happens when an earlier wish did arrive.
  // `miner_info` confirms room 11, so the notice is one of success.
  server.refuses(`${path}/join_room`, "You're already in room 11.", { method: 'POST' });
  server.answers(`${path}/miner_info`, miner({ current_room: room(11), members: ['linh'] }));
  fireEvent.press(quickJoin);
  await waitFor(() => expect(notices).toEqual(["You've joined room 11."]));

  // Back to no room. This one had not mined, so no notice about a reward comes: the next notice is
  // that of room 12.
  hear('3:mining_room', miner());
  // The slow answer to the join knows room 12 as not yet mining, while the message that overtakes
  // it says that it is. The answer still brings its notice, but must not undo the newer state.
  server.answers(`${path}/join_room`, miner({ current_room: room(12) }), { method: 'POST', delay: 30 });
  fireEvent.press(screen.getByRole('button', { name: 'Join room 12' }));
  hear('3:mining_room', miner({ current_room: room(12), ...mining }));
  await waitFor(() => expect(notices[1]).toBe("You've joined room 12."));
  expect(within(screen.getByTestId('your-room')).getByText('Mining')).toBeOnTheScreen();

  // The same race for a reload: the answer to `miner_info` starts before the message, arrives 30
  // ms later and is older than what the message said.
  server.answers(`${path}/miner_info`, miner({ current_room: room(12) }), { delay: 30 });
  act(() => void store.dispatch(firstConnected())); // what was loaded before may be old
  hear('3:mining_room', miner({ current_room: room(12), ...mining }));
  // 50 ms outlast the 30 of the answer. The box said Mining before as well, so looking earlier
  // would prove nothing.
  await wait(50);
  expect(within(screen.getByTestId('your-room')).getByText('Mining')).toBeOnTheScreen();
  // Asked three times: when the page opened, after the refused join, and after the connection.
  expect(asked('miner_info')).toHaveLength(3);
});

// Invitations from within one's own room, where linh is the only member so far.
test('friends are invited once; one whose invitation was refused can be asked again', async () => {
  const { notices } = open(linh, miner({ current_room: room(40), members: ['linh'] }));
  server.answers(`${path}/friends_list`, listed({ id: 7, username: 'minh' }, { id: 8, username: 'hoa' }));
  server.answers(`${path}/invite_friends`, {}, { method: 'POST' });
  fireEvent.press(await screen.findByRole('button', { name: 'Invite' }));
  const minh = await screen.findByRole('button', { name: 'Invite minh' });
  fireEvent.press(minh);
  // The second press finds the invitation already on its way: one request and one notice come of
  // the two.
  fireEvent.press(minh);
  await waitFor(() => expect(notices).toEqual(['Your friend has been invited.']));
  expect(asked('invite_friends')).toMatchObject([{ body: { friend_id: 7 } }]);
  // The link to pass on ends with the id of the room, the same `room_id` that the page reads from
  // its location.
  expect(screen.getByText(/\?room_id=40$/)).toBeOnTheScreen();

  server.refuses(`${path}/invite_friends`, 'hoa is away.', { method: 'POST' });
  fireEvent.press(screen.getByRole('button', { name: 'Invite hoa' }));
  await waitFor(() => expect(notices[1]).toBe('hoa is away.'));
  // Only a refused invitation frees its button again.
  await waitFor(() => expect(screen.getByRole('button', { name: 'Invite hoa' })).toBeEnabled());
  // Neither the invitation nor the refusal loads the list of friends anew.
  expect(asked('friends_list')).toHaveLength(1);

  server.answers(`${path}/friends_list`, listed());
  fireEvent.changeText(screen.getByTestId('search-friend'), 'zzz');
  expect(await screen.findByText('No results')).toBeOnTheScreen();
});

test('the friends on screen are those of the name typed last, also when an earlier answer is slower', async () => {
  const { store } = open(linh);
  const hoa = { id: 8, username: 'hoa' };
  // The answer for `h` comes 40 ms late and so after the one for `hoa`. It contains hoa too, but
  // also hung, who would show up if the late answer were taken or merged.
  server.answers(`${path}/friends_list?username=h&page=1&per_page=5`, listed({ id: 9, username: 'hung' }, hoa), {
    delay: 40,
  });
  server.answers(`${path}/friends_list?username=hoa&page=1&per_page=5`, listed(hoa));
  for (const username of ['h', 'hoa']) act(() => void store.dispatch(minerFriends.request({ username })));
  // 80 ms outlast the slow answer. Before that the list would be right even if the late answer
  // could spoil it.
  await wait(80);
  expect(selectFriendsList(store.getState() as RootState)).toEqual([hoa]);
});

test('locked rewards are hidden with the balances', async () => {
  const { store } = open(linh, miner({ kovra_reward_lock: '9.3' }));
  const locked = { id: 912, kovra_lock: '9.3', miners_without_kyc: 3 };
  server.answers(`${path}/locked_rooms`, listed({ locked_info: locked }));
  fireEvent.press(await screen.findByRole('button', { name: 'Show rooms' }));
  // The cells are read without gaps: id 912, then 9.3 locked, then 3 miners give `9129.33`.
  expect(await screen.findByTestId('locked-room')).toHaveTextContent('9129.33');
  act(() => void store.dispatch(setHideBalance({ hideBalance: true })));
  // The amount stands both in the user's own figures and in the row of the room, so no text at all
  // may contain it any more.
  expect(screen.queryByText(/9\.3/)).toBeNull();
});

test('a challenge keeps its end while people come, is over at its time, and the next one is loaded', async () => {
  const party = room(50, { is_challenge: true, total_kovra: '60', number_miner_now: 12 });
  const { hear, store } = open(linh);
  const challenge = () => challengeRoomSlice.select(store.getState() as RootState);
  // The first load must be through with its empty answer before the script changes; otherwise the
  // message below would not be what brings the challenge.
  await waitFor(() => expect(asked('challenge_room')).toHaveLength(1));
  // Whole seconds, rounded down: the end lies between two and three seconds ahead, near enough for
  // the test to live through it.
  const end = Math.floor(Date.now() / 1000) + 3;
  server.answers(`${path}/challenge_room`, { challenge_room: party, expired_at: end });
  hear('challenge_room', party); // the news don't say when it ends
  expect(await screen.findByTestId('challenge-room')).toHaveTextContent(/60 KOVRA/);
  // This message has no end either, and the one already known must survive it. The need goes down
  // with the newbies: 20 - 12 = 8.
  hear('challenge_room', { ...party, number_miner_now: 13, newbie: 12, newbie_need: 20 });
  expect(challenge()).toMatchObject({ room: { number_miner_now: 13 }, expiredAt: end });
  // Whoever has never mined counts, not only who has just signed up.
  expect(screen.getByTestId('challenge-room')).toHaveTextContent(/Newbies this room still needs: 8\./);

  const rank = { is_eligible: true, index: 3, referrals_count: 7, referrals_count_missing: 0 };
  const first = { rank: 1, username: 'chidi', referrals_count: 9 };
  server.answers(`${path}/ranking_challenge`, { top_ranking: [first], rank_of_user: rank });
  fireEvent.press(screen.getByRole('button', { name: 'Leaderboard' }));
  // Again cells without gaps: rank 1, chidi, 9 referrals. The user's own place, 3, is shown apart
  // from the table.
  expect(await screen.findByTestId('challenge-ranking')).toHaveTextContent('1chidi9');
  expect(screen.getByText(/#3/)).toBeOnTheScreen();
  // No message announces the end. The challenge leaves the state because its time has come.
  await waitFor(() => expect(challenge().room).toBeNull());
});

test('while a challenge runs, its bonuses stand apart from those of the rooms; who takes part reads only them', async () => {
  // More than one button can be called Rules, so the first is taken. What comes back is bound to
  // the part about the challenge; the rules of the rooms are looked for on the whole screen.
  const readRules = async () => {
    fireEvent.press((await screen.findAllByRole('button', { name: 'Rules' }))[0] as never);
    return within(await screen.findByTestId('rules-of-challenge'));
  };
  const challenge = room(7, { is_challenge: true, newbie_need: 20 });
  const running = { challenge_room: challenge, expired_at: Date.now() / 1000 + 3600 };
  open();
  // This has to follow `open`, which sets an answer without a challenge for the same path.
  server.answers(`${path}/challenge_room`, running);
  await screen.findByTestId('challenge-room');
  // The two lines are told apart by the case of one letter: `for every newbie` is the challenge
  // and begins with its 0.2, `For every newbie` is the ordinary room and ends with its 1.
  expect((await readRules()).getByText(/for every newbie/)).toHaveTextContent(/^0.2 KOVRA/);
  expect(screen.getByText(/For every newbie/)).toHaveTextContent(/1 KOVRA$/);
  // The first page goes before the second is opened, so that only one of them is mounted.
  screen.unmount();

  open(linh, miner({ current_room: challenge }));
  await screen.findByTestId('your-room');
  expect(screen.getByText(/Newbies this room still needs/)).toBeOnTheScreen(); // why they get nothing yet
  expect((await readRules()).getByText(/for every newbie/)).toBeOnTheScreen();
  expect(screen.queryByText(/For every newbie/)).toBeNull();
});

test('a challenge that ends early is gone, the next one has an end of its own, and the last results are those of the last', async () => {
  const { hear, store } = open();
  const state = () => challengeRoomSlice.select(store.getState() as RootState);
  const first = room(50, { is_challenge: true });
  // Another id makes another challenge; everything else stays as in `first`.
  const ends = (id: number, expired_at: number) =>
    server.answers(`${path}/challenge_room`, { challenge_room: { ...first, id }, expired_at });
  const soon = Math.floor(Date.now() / 1000) + 100;
  const row = { rank: 1, username: 'chidi', referrals_count: 9 };
  server.answers(`${path}/latest_challenge_ranking`, { top_ranking: [row] });
  ends(50, soon);
  hear('challenge_room', first);
  await screen.findByTestId('challenge-room');
  ends(51, soon + 600);
  // The id differs from the one shown, so the end of challenge 50 must not be kept. It is asked
  // for again and becomes 600 seconds later.
  hear('challenge_room', { ...first, id: 51 });
  await waitFor(() => expect(state()).toMatchObject({ room: { id: 51 }, expiredAt: soon + 600 }));

  server.answers(`${path}/challenge_room`, { challenge_room: null, expired_at: null });
  // Set before the message that ends the challenge: the results have to be read after that end,
  // with hoa, and not be those with chidi from before.
  server.answers(`${path}/latest_challenge_ranking`, { top_ranking: [{ ...row, username: 'hoa' }] });
  // A challenge that is full is over, although its end is still far ahead.
  hear('challenge_room', { ...first, id: 51, is_full: true });
  await waitFor(() => expect(screen.queryByTestId('challenge-room')).not.toBeOnTheScreen());
  fireEvent.press(await screen.findByText('Results of the last challenge'));
  expect(await screen.findByText('hoa')).toBeOnTheScreen();
});

test('live news end with the page, however often it asked for them', async () => {
  const { hear, store } = open();
  await waitFor(() => expect(rows()).toBe(2));
  // The page has subscribed by itself already, so this is the second time. One `unsubscribe` ends
  // both: subscriptions are not counted.
  act(() => void store.dispatch(miningRooms.subscribe()));
  act(() => void store.dispatch(miningRooms.unsubscribe()));
  hear('mining_rooms', room(12, { is_full: true }));
  await wait(10);
  // If the message were still heard, the full room 12 would be taken out and one row would be
  // left.
  expect(rows()).toBe(2);
});

test.each([
  ['vi', 'vi', 'VI'],
  ['es', 'es', 'ES'],
  ['fr', 'en', 'EN'],
  [undefined, 'en', 'EN'],
])('for %s the rules are read in %s', (locale, language, picture) => {
  // The addresses are plain words here, so the result shows which entry was chosen. French has
  // none and falls back to English, as does a missing locale.
  setEnvConfig({ serverEnv: { mining_rules_urls: { vi: 'vi', es: 'es', en: 'en' } } });
  expect(calculateRuleUrl(locale)).toBe(language);
  expect(calculateSharedImage(locale)).toMatch(new RegExp(`/KOVRA_promo_article_${picture}.png$`));
});
