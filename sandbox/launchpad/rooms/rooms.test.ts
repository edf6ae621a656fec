/*
 * Plays whole stories of mining rooms against a sandbox exchange: people open, join and leave
 * rooms over the HTTP API, and the tests then check statuses, room state and kovra balances. Time
 * passes only where a test advances the sandbox's clock, so rewards, closings and challenge rounds
 * fall on exact seconds. The small helpers send requests under a username, while balances come
 * straight from the ledger. Within a test the steps build on each other, so their order matters.
 */
import { useExchange } from '../../testing';

const exchange = useExchange();
const path = '/api/v1/mining_rooms';
const SECOND = 1000;

const ask = (username: string) => exchange.as(username);
const miner = async (username: string) => (await ask(username)('GET', `${path}/miner_info`)).body;
/**
 * `facts` is spread last, so a caller can override the defaults, as `{ is_private: true }` does.
 */
const open = (username: string, mining_room_template_id: number, facts: object = {}) =>
  ask(username)('POST', `${path}/create_room`, {
    avatar_url: '',
    is_private: false,
    mining_room_template_id,
    ...facts,
  });
/**
 * Without a `room_id` the field drops out of the JSON body, and the exchange picks a room itself.
 */
const join = (username: string, room_id?: number) => ask(username)('POST', `${path}/join_room`, { room_id });
/**
 * The balance is a decimal string such as '1.5'. Tests compare it as text where it must be exact
 * and turn it into a number for sums.
 */
const kovra = (username: string) =>
  exchange.sandbox.ledger.account(exchange.sandbox.users.named(username).id, 'kovra').balance;
/**
 * Gives 1 when this user can see the room and 0 when it is hidden from them, so it tests
 * visibility rather than existence.
 */
const find = async (username: string, id: number) =>
  (await ask(username)('GET', `${path}/list_rooms?room_id=${id}`)).body.mining_rooms.length;

/** Somebody opens an account by the link of a friend. */
async function signUp(username: string, sender: string) {
  // The login token is the last part of the link in the first letter on the operator's list. Await
  // one sign-up before starting the next, or the letters may get mixed up.
  await exchange.as()('POST', '/api/v1/users/request_login', { email: `${username}@example.com` });
  const login_token = exchange.sandbox.operator.letters()[0]?.link?.split('/').at(-1);
  const facts = {
    login_token,
    confirmed: true,
    username,
    new_referral_code_or_username: sender,
    policy_agreement: true,
  };
  // The answer is not checked here, so a failed sign-up shows only in a later expectation of the
  // test.
  await exchange.as()('POST', '/api/v1/users/login', facts);
}

test('two people fill a room, see each other, mine for a minute and are paid once', async () => {
  const { current_room } = (await open('chidi', 3)).body;
  // Template 3 has two places and chidi holds one. Both requests go out together for the last
  // place: thandi gets it with 200, arjun is refused with 422.
  const answers = await Promise.all([join('thandi', current_room.id), join('arjun', current_room.id)]);
  expect(answers.map(({ status }) => status)).toEqual([200, 422]);
  expect(await miner('chidi')).toMatchObject({ members: ['chidi', 'thandi'], is_mining: true });
  expect((await open('thandi', 1)).status).toBe(422); // nobody is in two rooms
  expect(await find('arjun', current_room.id)).toBe(0);

  exchange.sandbox.clock.advance(60 * SECOND);
  // The reward of 3 is split between two miners, 1.5 each. The later jump of 300 seconds proves
  // that a finished room does not pay again.
  expect([kovra('chidi'), kovra('thandi')]).toEqual(['1.5', '1.5']);
  expect(await miner('chidi')).toMatchObject({ current_room: null, has_expired: false, is_newbie: false });
  exchange.sandbox.clock.advance(300 * SECOND);
  expect(kovra('chidi')).toBe('1.5');
});

test('a room of friends that stays empty closes without a reward; one of the others fills by itself', async () => {
  const { closes_at_timestamp } = (await open('chidi', 3)).body;
  const left = closes_at_timestamp - exchange.sandbox.clock.seconds();
  expect(left).toBe(24 * 3600);
  // Stops one minute before closing, when the room must still be there, then goes the last minute.
  // This pins the closing to 24 hours from both sides.
  exchange.sandbox.clock.advance((left - 60) * SECOND);
  expect((await miner('chidi')).current_room).toBeTruthy();
  exchange.sandbox.clock.advance(60 * SECOND);
  expect(await miner('chidi')).toMatchObject({ current_room: null, has_expired: true });
  expect(kovra('chidi')).toBe('0');

  // Joining without a room also clears the `has_expired` mark that the failed room left behind.
  expect((await join('chidi')).body).toMatchObject({ has_expired: false });
  exchange.sandbox.clock.advance(120 * SECOND);
  expect(await miner('chidi')).toMatchObject({ current_room: null, has_expired: false });
  expect(Number(kovra('chidi'))).toBeGreaterThan(0);
  const { meta } = (await ask('chidi')('GET', `${path}/list_rooms`)).body;
  expect(meta.total_items).toBeGreaterThanOrEqual(23);
});

test('into a private room comes who was invited, and nobody is invited twice', async () => {
  const { current_room } = (await open('chidi', 4, { is_private: true })).body;
  expect(await find('bola', current_room.id)).toBe(0);
  expect((await join('bola', current_room.id)).status).toBe(422);

  const { mining_rooms } = (await ask('chidi')('GET', `${path}/friends_list?username=bola`)).body;
  const invite = () => ask('chidi')('POST', `${path}/invite_friends`, { friend_id: mining_rooms[0].id });
  // The array is evaluated from left to right, so the second invitation is sent after the first
  // has been answered.
  expect([(await invite()).status, (await invite()).status]).toEqual([200, 422]);
  expect(await find('bola', current_room.id)).toBe(1);
  await join('bola', current_room.id);
  // She has never mined, and came to the exchange by his link two days ago.
  const { miner_receive } = await miner('chidi');
  // The total adds up from chidi's share and what bola brings: 9 / 4 = 2.25 for one of four
  // places, plus 1 for a newbie and 0.2 for a new sign-up, makes 3.45.
  expect(miner_receive).toMatchObject({
    kovra_invite_newbie: '1',
    kovra_invite_new_signup: '0.2',
    kovra_total: '3.45',
  });

  // The link says which room it is about. Whoever opens an account by it has been invited.
  await signUp('dayo', 'chidi');
  // No `invite_friends` call was made for dayo, so the 200 for this private room rests on the
  // sign-up alone.
  expect((await join('dayo', current_room.id)).status).toBe(200);
  expect((await miner('chidi')).miner_receive).toMatchObject({
    kovra_invite_newbie: '2',
    kovra_invite_new_signup: '0.4',
  });
});

test("a room's link invites everybody who follows it, also those who have an account; no one else's code opens the room", async () => {
  const { id } = (await open('chidi', 4, { is_private: true })).body.current_room;
  const found = async (code: string) =>
    (await ask('thandi')('GET', `${path}/list_rooms?room_id=${id}&invited_by=${code}`)).body.mining_rooms.length;
  // A code may carry a suffix after the username: 'chidi_whatsapp' opens the room just as 'chidi'
  // does.
  expect([await found('chidi'), await found('chidi_whatsapp'), await found('arjun')]).toEqual([1, 1, 0]);
  const follow = (invited_by: string) => ask('thandi')('POST', `${path}/join_room`, { room_id: id, invited_by });
  // The refused attempt comes first, while thandi is still in no room, so the 422 cannot come from
  // her being in one already.
  expect([(await follow('thandi')).status, (await follow('chidi')).status]).toEqual([422, 200]);
  expect((await miner('chidi')).miner_receive).toMatchObject({ kovra_invite_newbie: '1' });
});

test('who verifies frees a part of a locked reward, to the last digit', async () => {
  const locked = async () => Number((await miner('linh')).kovra_reward_lock);
  const before = { locked: await locked(), owned: Number(kovra('linh')) };
  expect(before.locked).toBe(9);
  exchange.sandbox.clock.advance(30 * SECOND);
  // One step of 30 seconds frees 0.4, from 9 to 8.6. At that pace 23 steps empty the lock, so the
  // 40 that follow also show that it stops at 0.
  expect(await locked()).toBe(8.6);
  exchange.sandbox.clock.advance(30 * 40 * SECOND);
  expect(await locked()).toBe(0);
  // Compared to 8 decimals, because subtracting floating-point numbers can leave a tiny remainder.
  expect(Number(kovra('linh')) - before.owned).toBeCloseTo(before.locked, 8);
});

test('whoever brings two new sign-ups to the challenge is ranked, and shares its prize if enough newbies came', async () => {
  const ranking = async () => (await ask('linh')('GET', `${path}/ranking_challenge`)).body;
  const { challenge_room } = (await exchange.as()('GET', `${path}/challenge_room`)).body;
  expect((await join('hoa', challenge_room.id)).status).toBe(422); // nobody knows yet who she is
  await join('linh', challenge_room.id);
  await signUp('minh', 'linh');
  await exchange.operate('user-level', { username: 'minh', level: '2' });
  await join('minh', challenge_room.id);
  const brought = { kovra_invite_newbie: '0.2', kovra_invite_new_signup: '1' };
  expect((await miner('linh')).miner_receive).toMatchObject({ ...brought, kovra_per_miner: '0' });
  // Minh is the first of the two referrals needed, so one is missing. The operator's newcomer
  // below is the second and makes linh eligible.
  expect(await ranking()).toMatchObject({ rank_of_user: { is_eligible: false, referrals_count_missing: 1 } });
  await exchange.operate('challenge-newcomer', { username: 'linh' });
  expect((await ranking()).rank_of_user).toMatchObject({ is_eligible: true, index: 9 });

  // Gives the room time to gather its newbies. Until then `kovra_per_miner` is 0; afterwards it is
  // 1, while the amounts for inviting stay as they were.
  exchange.sandbox.clock.advance(200 * SECOND);
  const { current_room, miner_receive } = await miner('linh');
  expect(current_room.newbie).toBeGreaterThanOrEqual(current_room.newbie_need);
  expect(miner_receive).toMatchObject({ ...brought, kovra_per_miner: '1' });
  const before = Number(kovra('linh'));
  await exchange.operate('end-challenge');
  // Strictly more than the mining total must arrive, since linh's share of the ranking prize comes
  // on top.
  expect(Number(kovra('linh'))).toBeGreaterThan(before + Number(miner_receive.kovra_total));
  expect((await ask('linh')('GET', `${path}/challenge_room`)).body).toEqual({ challenge_room: null, expired_at: null });
  const { top_ranking } = (await exchange.as()('GET', `${path}/latest_challenge_ranking`)).body;
  expect(top_ranking.at(-1)).toEqual({ rank: 9, username: 'linh', referrals_count: 2 });
  exchange.sandbox.clock.advance(30 * SECOND);
  const next = (await ask('linh')('GET', `${path}/challenge_room`)).body.challenge_room;
  await join('linh', next.id);
  // Two newcomers make linh eligible again, so that the missing newbies are what holds the payment
  // back.
  for (const _ of [1, 2]) await exchange.operate('challenge-newcomer', { username: 'linh' });
  const owned = kovra('linh');
  await exchange.operate('end-challenge'); // too early: newbies are still missing
  expect(kovra('linh')).toBe(owned);
});

test('whoever opened their account more than 7 days ago is no new sign-up, as the rules say', async () => {
  await signUp('early', 'arjun');
  // The account has to age before the room opens, because a room of friends would not last eight
  // days. Early still counts as a newbie, but no longer as a new sign-up.
  exchange.sandbox.clock.advance(8 * 24 * 3600 * SECOND);
  const { current_room } = (await open('arjun', 4)).body;
  await ask('early')('POST', `${path}/join_room`, { room_id: current_room.id, invited_by: 'arjun' });
  expect((await miner('arjun')).miner_receive).toMatchObject({
    kovra_invite_newbie: '1',
    kovra_invite_new_signup: '0',
  });
});
