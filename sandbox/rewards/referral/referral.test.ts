/*
 * Plays the referral programme mostly through its HTTP requests, and compares wallet balances
 * before and after with what was promised. People join, buy from an offer and have the trade
 * released, and the invitations react to that. The expected sums build on the past friends that
 * the sandbox adds when it opens. Two tests sign up ada, so each needs an exchange that starts
 * afresh.
 */
import { useExchange } from '../../testing';
import { invitations } from './invitations';

const exchange = useExchange();
const as = (username?: string) => exchange.as(username);
const usdtOf = (username: string) => {
  const { users, ledger } = exchange.sandbox;
  return Number(ledger.account(users.named(username).id, 'usdt').balance);
};

/** Signs somebody up in Nigeria who names who invited them. */
async function join(username: string, sender: string) {
  const referer = 'http://localhost/btc/ng-en/login';
  await as()('POST', '/api/v1/users/request_login', { email: `${username}@example.com` }, { referer });
  // The token is the last part of the path in the link of the first letter that the operator
  // holds, so no other letter may come in between.
  const login_token = exchange.sandbox.operator.letters()[0]?.link?.split('/').at(-1);
  const facts = {
    login_token,
    confirmed: true,
    username,
    new_referral_code_or_username: sender,
    policy_agreement: true,
  };
  await as()('POST', '/api/v1/users/login', facts, { referer });
  // Level 2 meets the campaign's document_verified, so from here on only the traded volume decides
  // about the reward.
  await exchange.operate('user-level', { username, level: '2' });
}

/** Buys USDT, as much as stands in the smallest offer that is at least worth this. */
async function buy(username: string, usdt: string, country = 'ng') {
  const query = 'scope=public&offer_type=sell&coin_currency=usdt&country_code=';
  const { offers } = (await as()('GET', `/api/v1/offers?${query}${country}`)).body;
  // Linh's offers are left out because one test measures her wallet, which a sale of her own would
  // change. Without a match there is no offer, and reading its id fails the test.
  const offer = offers.find(
    (one: Record<string, string>) =>
      one.payment_method === 'local_bank' && one.username !== 'linh' && Number(one.min_amount) <= Number(usdt),
  );
  const trade = { offer_id: offer.id, coin_amount: usdt, payment_details: {} };
  const { body } = await as(username)('POST', '/api/v1/trades', trade);
  // Fees are shared only when a trade turns to released, and only released trades close the door
  // to naming an inviter later.
  await exchange.operate('release-trade', { ref: body.ref });
}

/**
 * Asks first which campaign runs in Nigeria at present, so after a restart the summary is read
 * under the new id.
 */
const summaryOf = async (username: string) => {
  const path = '/api/v1/referrals/active_campaign_as_default_referral_program?countryCode=ng';
  const { id } = (await as()('GET', path)).body;
  return (await as(username)('GET', `/api/v1/referral_by_stage_campaigns/${id}/summary`)).body;
};

test('whoever comes by a link and trades enough gets the reward, and so does who invited them: once', async () => {
  await join('ada', 'chidi_whatsapp');
  const before = { chidi: usdtOf('chidi'), ada: usdtOf('ada') };
  // Pending are ngozi, bola and now ada. The 15 are three past rewards of 5; ibrahim_p2p came 90
  // days ago, beyond the 60 days, and no longer counts.
  expect(await summaryOf('chidi')).toMatchObject({ number_of_pending_referees: 3, earned_amount: '15' });

  await buy('ada', '15');
  expect(await summaryOf('ada')).toMatchObject({ current_user_as_referee_operation: { status: 'pending' } });
  expect(usdtOf('chidi')).toBe(before.chidi);
  // The first 15 stay below the required 20, and this purchase brings the volume to 30. The one
  // after it must pay nothing more, because the invitation is processed by then.
  await buy('ada', '15');
  await buy('ada', '15');
  expect(usdtOf('chidi')).toBe(before.chidi + 5);
  expect(usdtOf('ada')).toBe(before.ada + 45 + 5);
  expect(await summaryOf('ada')).toMatchObject({ current_user_as_referee_operation: { status: 'processed' } });
  expect(await summaryOf('chidi')).toMatchObject({ number_of_pending_referees: 2, earned_amount: '20' });
});

test('what friends of friends bring is counted for each who gets it, and a code changes nothing afterwards', async () => {
  const { users } = exchange.sandbox;
  const { ofFriend, name } = invitations(exchange.sandbox);
  // Looks for somebody whose inviter was invited too, as only then both shares are paid. The
  // fallback to the user just satisfies the types, since the first condition has already found an
  // invitation.
  const buyer = users.all().find(user => ofFriend(user) && ofFriend(ofFriend(user)?.referrer ?? user));
  const first = buyer && ofFriend(buyer)?.referrer;
  if (!buyer || !first) throw new Error('Nobody has brought a friend of a friend');
  const earned = async (username: string) =>
    Number((await as(username)('GET', '/api/v1/referrals/summary')).body.earnings[0].amount);
  const names = ['linh', first.record.username];
  const sums = () => Promise.all(names.map(async one => [await earned(one), usdtOf(one)]));
  const before = await sums();
  await buy(buyer.record.username, '100', 'vn');
  const after = await sums();
  // Shares are rounded down to six decimals, so cutting the differences there removes only the
  // noise of floating point numbers.
  const gains = after.map((sum, at) => sum.map((value, i) => Number((value - (before[at]?.[i] ?? 0)).toFixed(6))));
  // Each pair is what the summary says and what the wallet got. The fee on 100 USDT comes to 1, of
  // which the direct inviter gets half and linh, one step further, a tenth.
  expect(gains).toEqual([
    [0.1, 0.1],
    [0.5, 0.5],
  ]);

  name(buyer, users.named('hoa'), 'hoa');
  expect(ofFriend(buyer)?.referrer).toBe(first);
  // Nor for somebody whom nobody had invited.
  const chidi = users.named('chidi');
  // Her released trade is what makes the next call return before it adds an invitation.
  await buy('chidi', '15');
  name(chidi, users.named('hoa'), 'hoa');
  expect(ofFriend(chidi)).toBeUndefined();
});

test('the reward waits for the proof that it asks for', async () => {
  await join('ada', 'chidi');
  const { users } = exchange.sandbox;
  await exchange.operate('user-level', { username: 'ada', level: '1' });
  const book = invitations(exchange.sandbox);
  const invitation = book.ofFriend(users.named('ada'));
  if (!invitation) throw new Error('Nobody has invited ada');
  const before = usdtOf('chidi');
  // Exactly the required volume, which is enough, so the missing proof alone holds the reward
  // back.
  book.traded(invitation, '20');
  expect(usdtOf('chidi')).toBe(before);
  // The reward comes with the higher level, without another trade: the volume counted before is
  // still there.
  await exchange.operate('user-level', { username: 'ada', level: '2' });
  expect(usdtOf('chidi')).toBe(before + 5);
});

test('nobody invites themselves, or many people by one mail', async () => {
  const send = (email: string) => as('chidi')('POST', '/api/v1/referrals/send_email', { email });
  // The capital letter checks that another spelling of one's own address is recognised as well.
  expect((await send('Chidi@example.com')).status).toBe(422);
  expect((await send('one@example.com,two@example.com')).status).toBe(422);
  expect((await send('new@example.com')).status).toBe(200);
  const code = { referral_code: 'chidi' };
  expect((await as('bola')('PUT', '/api/v1/users/update_referral_code', code)).status).toBe(200);
  expect((await as('chidi')('PUT', '/api/v1/users/update_referral_code', { referral_code: 'bola' })).status).toBe(422);
});

test('a friend who is reminded trades, and nobody is reminded twice in a minute', async () => {
  const chidi = as('chidi');
  const list = '/api/v1/referral_by_stage_campaigns/1/coin_give_away_by_stage_operations?status=pending';
  const pending = async () => (await chidi('GET', list)).body.coin_give_away_by_stage_operations;
  // Friends come newest first: bola joined two days ago, ngozi six. Bola's next reminder is set a
  // minute ahead when the sandbox opens.
  const [bola, ngozi] = await pending();
  expect([bola.may_remind_referee_now, ngozi.may_remind_referee_now]).toEqual([false, true]);

  const remind = () => chidi('POST', `/api/v1/coin_give_away_by_stage_operations/${ngozi.id}/remind`);
  const before = usdtOf('chidi');
  expect((await remind()).status).toBe(200);
  expect((await remind()).status).toBe(422);
  // In this time the reminded friend trades. Ngozi had 12.5 of the required 20, so her reward
  // falls due and only bola stays pending.
  exchange.sandbox.clock.advance(10_000);
  expect(await pending()).toHaveLength(1);
  expect(usdtOf('chidi')).toBe(before + 5);
});

test('what was promised is owed whichever campaign runs, and wherever the friend lives', async () => {
  const owed = async (username: string) =>
    (await as(username)('GET', '/api/v1/referrals/summary')).body.waiting_rewards;
  const friend = [{ role: 'referee', coin_currency: 'usdt', amount: '5' }];
  // Two pending friends, bola and ngozi, at 5 each: sums are made per role and coin.
  const inviter = [{ role: 'referrer', coin_currency: 'usdt', amount: '10' }];
  const before = await summaryOf('chidi');
  expect(before).toMatchObject({ number_of_pending_referees: 2, earned_amount: '15' });

  await exchange.operate('referral-campaign', { country: 'ng' }); // ends
  // No campaign runs in her new country. She is still owed the 5, because the promise is kept in
  // her invitation and not looked up by where she lives.
  exchange.sandbox.users.named('bola').record.country_code = 'vn';
  expect([await owed('chidi'), await owed('bola')]).toEqual([inviter, friend]);
  await exchange.operate('referral-campaign', { country: 'ng' }); // another one
  // This summary is read under another campaign id, yet must show the friends and sums of the
  // earlier campaign unchanged.
  expect(await summaryOf('chidi')).toEqual(before);
});
