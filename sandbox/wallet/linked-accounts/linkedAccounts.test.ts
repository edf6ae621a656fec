/*
 * Follows a linked bank account from the request through the bank's page to the consent and its
 * end, then the trades that are paid to such an account. The first group brings answers back from
 * the bank and moves the clock past checks and deadlines. The second opens a trade with a buyer
 * who does nothing by themselves, lets the played bank report a payment and looks at what happens
 * to the trade. Order matters there: the coins go out 5 seconds after a fitting report, so a test
 * must step in before that time is over.
 */
import { createHmac } from 'node:crypto';
import type { TradeWithRole } from '@/features/p2p/trade-room/records';
import type { ConsentRequest, P2pBankingClient } from '@/features/wallet/bank-accounts/linked-accounts/records';
import { offerBook } from '../../p2p/offers/offerBook';
import { tradeBook } from '../../p2p/trades/tradeBook';
import { standing } from '../../p2p/whoTrades';
import { useExchange } from '../../testing';
import { bank, type PaymentReport } from './bank';
import { linkedAccounts } from './linkedAccounts';
import { rightReport } from './paidTrades';

const exchange = useExchange();
const PATH = '/api/v1/p2p_banking_clients';

type Asking = ReturnType<typeof exchange.as>;
const accountsOf = async (ask: Asking) => (await ask('GET', PATH)).body as P2pBankingClient[];

describe('linking an account', () => {
  /** Goes to the bank and gives the address that leads back. */
  const decide = async ({ consent_url }: ConsentRequest, choice: 'allow' | 'refuse') => {
    // The address is a full one, but requests here go straight to the sandbox, so only its path is
    // used.
    const page = new URL(consent_url).pathname;
    // Asked without a user: at the bank, a session at the exchange counts for nothing.
    expect((await exchange.as()('GET', page)).text).toContain('Vantorix asks to hear of payments to you.');
    // The answer is a redirect, and its address carries all that the bank says: the account's id
    // and, only if it was allowed, the state.
    const { headers } = await exchange.as()('POST', `${page}/${choice}`);
    return new URL(String(headers.location)).searchParams;
  };
  const begin = async (ask: Asking, bank_name = 'Capitec') =>
    (await ask('POST', PATH, { bank_name, return_url: returnUrl() })).body as ConsentRequest;
  // A function, because the port is to be read when a test runs and not while the group is being
  // set up.
  const returnUrl = () => `http://localhost:${exchange.port}/home/za/p2p-banking`;

  test('only who left for the bank can bring its answer back; then the account is checked', async () => {
    // Kept for the whole test, since the answer counts only in the session that asked. Another
    // `as('thandi')` is another session.
    const thandi = exchange.as('thandi');
    const asked = await begin(thandi);
    expect(asked).toMatchObject({ status: 'pending', bank_account_number: '', otp_activated: false });
    const back = await decide(asked, 'allow');
    const consent = `${PATH}/${back.get('p2p_banking_client')}/consent`;
    const state = back.get('state');
    // Otherwise whoever was sent to the bank could claim its consent without having given it
    // there.
    expect(asked.consent_url).not.toContain(state);

    // Each of these three has one thing wrong: the person, the session or the state. None may use
    // up the question, as the right answer still has to work after them.
    expect((await exchange.as('linh')('PUT', consent, { state })).status).toBe(404);
    expect((await exchange.as('thandi')('PUT', consent, { state })).status).toBe(422); // another browser of hers
    expect((await thandi('PUT', consent, { state: 'FORGED' })).status).toBe(422);
    expect(await accountsOf(thandi)).toMatchObject([{ status: 'pending' }]);

    expect((await thandi('PUT', consent, { state })).body.status).toBe('verifying');
    // A page that is loaded again brings the same state twice. The question is gone by then, but
    // the account remembers which one it was allowed by.
    expect((await thandi('PUT', consent, { state })).status).toBe(200); // the same answer once more
    // As long as the check takes; until then the account stays `verifying`.
    exchange.sandbox.clock.advance(4000);
    const [account] = await accountsOf(thandi);
    expect(account).toMatchObject({ status: 'verified', otp_activated: true, account_holder: 'THANDI NKOSI' });
    // The list gives four digits, not a whole account number.
    expect(account?.bank_account_number).toMatch(/^\d{4}$/);
    // A bank that is already linked can't be linked a second time.
    expect((await thandi('POST', PATH, { bank_name: 'Capitec', return_url: returnUrl() })).status).toBe(422);
  });

  test.each([
    ['refused at the bank', 'refuse', undefined, "You didn't allow it at your bank."],
    ['in another name', 'allow', 'SIPHO DLAMINI', 'This account is in another name. Link one in your own name.'],
  ] as const)('an account that is %s is not linked, and says why', async (_, choice, name, status_explanation) => {
    const thandi = exchange.as('thandi');
    // Changes the name that the bank has before the question is answered, so that the check
    // compares it with Thandi's own.
    if (name) await exchange.operate('bank-customer', { username: 'thandi', name });
    const back = await decide(await begin(thandi), choice);
    // After a refusal there is no state to bring, so this request gets nowhere, and the account
    // must keep the explanation it already has.
    await thandi('PUT', `${PATH}/${back.get('p2p_banking_client')}/consent`, { state: back.get('state') });
    exchange.sandbox.clock.advance(4000);
    expect(await accountsOf(thandi)).toMatchObject([
      { status: 'verify_failed', status_explanation, otp_activated: false },
    ]);
  });

  test('nobody is led from their bank to a page that is not ours, or links without being asked to', async () => {
    const wish = { bank_name: 'Capitec', return_url: 'https://evil.example/p2p-banking' };
    expect((await exchange.as('thandi')('POST', PATH, wish)).status).toBe(422);
    // The return address is a good one here, so the 403 is about Chidi, for whom linking isn't
    // switched on.
    expect((await exchange.as('chidi')('POST', PATH, { ...wish, return_url: returnUrl() })).status).toBe(403);
  });

  test('a consent ends after 90 days, with a reminder a week before; its offers close until it is renewed', async () => {
    const linh = exchange.as('linh');
    const { clock, notices, users } = exchange.sandbox;
    // Counts only notices that lead to the linked accounts, as offers and trades send some of
    // their own.
    const heard = () =>
      notices.of(users.named('linh').id).filter(({ path }) => path?.startsWith('/p2p-banking/')).length;
    const offer = await publish(linh);
    // The reminder is due after 90 - 7 = 83 days, so on day 84 it is there and the consent still
    // holds.
    clock.advance(84 * 24 * 3600_000);
    expect(heard()).toBe(1);
    expect(offerBook(exchange.sandbox).isOpen(offer)).toBe(true);
    const own = () => offerBook(exchange.sandbox).shownTo(offer, users.named('linh'));
    expect(own().lacks_consent).toBeUndefined();
    // Day 91, one day past the end. The second notice tells of that, and the offer closes without
    // having been changed.
    clock.advance(7 * 24 * 3600_000);
    expect(heard()).toBe(2);
    expect(own().lacks_consent).toBe(true);
    expect(offerBook(exchange.sandbox).isOpen(offer)).toBe(false);

    const [account] = await accountsOf(linh);
    // The account itself stays verified; only the reports from the bank have stopped.
    expect(account).toMatchObject({ status: 'verified', otp_activated: false });
    // Renewing goes the same way as linking: to the bank, back with the state, then the check.
    const asked = (await linh('PUT', `${PATH}/${account?.id}/reverify`, { return_url: returnUrl() })).body;
    const state = (await decide(asked, 'allow')).get('state');
    await linh('PUT', `${PATH}/${account?.id}/consent`, { state });
    clock.advance(4000);
    expect(offerBook(exchange.sandbox).isOpen(offer)).toBe(true);

    // Whoever has withdrawn it reads the same beside the offer: linking the bank anew has to open it too.
    await linh('POST', `${PATH}/${account?.id}/remove`);
    expect(own().lacks_consent).toBe(true);
    const back = await decide(await begin(linh, account?.bank_name), 'allow');
    await linh('PUT', `${PATH}/${back.get('p2p_banking_client')}/consent`, { state: back.get('state') });
    clock.advance(4000);
    expect(own().lacks_consent).toBeUndefined();
    expect(offerBook(exchange.sandbox).isOpen(offer)).toBe(true);
  });
});

/** Linh sells bitcoin, and her bank tells us of payments. */
async function offerIn(linh: Asking, place = { currency: 'VND', country_code: 'vn' }) {
  // The first account is the one at Vietcombank, whose consent holds. The other one she begins
  // with has already run out.
  const [account] = await accountsOf(linh);
  const form = {
    ...{ offer_type: 'sell', coin_currency: 'btc', payment_method: 'p2p_banking', ...place },
    ...{ coin_price_type: 'dynamic', margin: '1', min_amount: '0.001', max_amount: '0.01', total_amount: '0.1' },
    payment_details: { p2p_banking_client_id: String(account?.id) },
  };
  // Gives the whole answer, so that a test can look at a refusal too.
  return linh('POST', '/api/v2/my_offers', form);
}
/**
 * Takes the offer itself from the book, as the tests ask the book whether it is open.
 */
const publish = async (linh: Asking) => offerBook(exchange.sandbox).byId((await offerIn(linh)).body.id);

test('a linked account takes the money of its own country alone', async () => {
  // All but the place is as in an offer that is accepted, so the currency is what is refused.
  const abroad = await offerIn(exchange.as('linh'), { currency: 'VES', country_code: 've' });
  expect(abroad).toMatchObject({
    status: 422,
    body: { message: "This account can't receive VES. Choose another one." },
  });
});

describe('a trade that is paid to a linked account', () => {
  /** A played trader takes the offer and pays nothing by themselves. */
  async function open() {
    const { clock, users } = exchange.sandbox;
    const linh = exchange.as('linh');
    const { record } = await publish(linh);
    // An absent character doesn't pay, so a change to `paid` comes from the bank's report.
    await exchange.operate('character', { username: 'minhanh', character: 'absent' });
    const { ref } = await exchange.operate('take-offer', { id: record.id, username: 'minhanh' });
    const seen = async (by: string) => (await exchange.as(by)('GET', `/api/v1/trades/${ref}`)).body as TradeWithRole;
    // Ends the session in which the offer was made: a release mustn't depend on the seller being
    // there.
    users.signOutEverywhere(users.named('linh').id);
    // The status is read as the buyer, which leaves the seller out of it.
    return { ref, clock, linh: exchange.as('linh'), seen, status: async () => (await seen('minhanh')).trade.status };
  }
  // Without facts the report fits the open trade; each fact makes it differ in one point.
  const report = (facts: object = {}): Promise<PaymentReport> => exchange.operate('bank-report', facts);

  test('its coins go to the buyer 5 seconds after the report, while the seller is away', async () => {
    const { clock, seen, status } = await open();
    const { trade, payment_details, releases_itself } = await seen('minhanh');
    expect(releases_itself).toBe(true);
    expect(payment_details).toEqual({
      bank_name: 'Vietcombank',
      bank_account_number: '007100120345',
      bank_account_name: 'TRẦN THỊ LINH',
    });
    const { ledger, users } = exchange.sandbox;
    const coins = () => Number(ledger.account(users.named('minhanh').id, 'btc').balance);
    const before = coins();
    // The ref in small letters and with a space after the fourth sign, as a person might type it,
    // still has to be recognised.
    await report({ message: `${trade.ref.slice(0, 4).toLowerCase()} ${trade.ref.slice(4)}` });
    const paid = await seen('minhanh');
    expect(paid).toMatchObject({ trade: { status: 'paid' }, payment_arrival: { seconds_to_release: 5 } });
    // The sender's name is for the seller alone.
    expect(paid.payment_arrival?.sender_name).toBeUndefined();
    // One tenth of a second short of the 5 seconds, then exactly there.
    clock.advance(4900);
    expect(await status()).toBe('paid');
    clock.advance(100);
    expect(await status()).toBe('released');
    expect(coins() - before).toBeCloseTo(Number(trade.buyer_receiving_coin_amount), 8);

    // Banks may tell of a payment twice. The same id mustn't release coins a second time.
    await exchange.operate('bank-report-again');
    clock.advance(10_000);
    expect(coins() - before).toBeCloseTo(Number(trade.buyer_receiving_coin_amount), 8);
  });

  // The last column shows the rule: with the right amount and currency the trade counts as paid,
  // though nothing is released; with another amount or currency it stays unpaid.
  test.each([
    ['another amount', { amount: '1' }, 'unpaid'],
    ['a message of its own', { message: 'thanks' }, 'paid'],
    ['more than the message', { message: 'REF for coffee' }, 'paid'],
    ['another sender', { sender_name: 'PHAM VAN KHAC' }, 'paid'],
    ['another currency', { currency: 'USD' }, 'unpaid'],
    ['an hour on its way', { minutes_ago: '60' }, 'paid'],
  ])('with %s, both see what came, and the seller decides', async (_, facts, standing) => {
    const { clock, ref, seen, status } = await open();
    // The rows are written before any trade exists, so REF is a placeholder for its ref. Rows
    // without a message spread `false`, which adds nothing.
    await report({ ...facts, ...('message' in facts && { message: facts.message.replace('REF', ref) }) });
    // Five minutes against the 5 seconds of a release, so one that was coming would have happened.
    // The pause in each round lets reports that are still on their way arrive.
    for (let minute = 0; minute < 5; minute++) {
      clock.advance(60_000);
      await new Promise(setImmediate); // a bank's report takes its way
    }
    expect(await status()).toBe(standing);
    const [forBuyer, forSeller] = [await seen('minhanh'), await seen('linh')];
    expect(forBuyer.similar_vtxes).toHaveLength(1);
    // The field is missing altogether, not merely empty, so the buyer can't even tell that there
    // is one.
    expect(forBuyer.similar_vtxes?.[0]).not.toHaveProperty('sender_name');
    // The seller has to decide and so gets the name, and is warned when it isn't the buyer's.
    expect(forSeller.similar_vtxes).toMatchObject([
      {
        sender_name: expect.stringMatching(/./),
        is_other_sender: 'sender_name' in facts,
        currency: 'currency' in facts ? facts.currency : 'VND',
      },
    ]);
    const { notices, users } = exchange.sandbox;
    for (const username of ['linh', 'minhanh'])
      expect(notices.of(users.named(username).id)[0]).toMatchObject({ path: `/btc/vn/trades/${ref}` });
  });

  test('buyers send their money to the account that the bank names now, not when the offer was written', async () => {
    const linh = exchange.as('linh');
    const { record } = await publish(linh);
    const [account] = linkedAccounts(exchange.sandbox).of(exchange.sandbox.users.named('linh'));
    // Allowing the account again with another number stands for a bank that has changed it after
    // the offer was written.
    if (account) linkedAccounts(exchange.sandbox).allow(account, { number: '009988776655', holder: 'TRAN THI LINH' });
    const { ref } = await exchange.operate('take-offer', { id: record.id, username: 'minhanh' });
    const { payment_details } = (await exchange.as('minhanh')('GET', `/api/v1/trades/${ref}`)).body;
    expect(payment_details.bank_account_number).toBe('009988776655');
  });

  test('of two trades with one amount, each gets its own payment, whichever forgot its message', async () => {
    const { clock, ref, seen } = await open();
    const { offer_data } = (await seen('minhanh')).trade;
    // The same offer and the same buyer, so nothing but the ref tells the two trades apart.
    const second = await exchange.operate('take-offer', { id: offer_data.id, username: 'minhanh' });
    // For each trade its status and how many doubtful payments are shown beside it.
    const standing = async () => {
      const all = await Promise.all(
        [ref, second.ref].map(async one => (await exchange.as('linh')('GET', `/api/v1/trades/${one}`)).body),
      );
      return (all as TradeWithRole[]).map(one => [one.trade.status, one.similar_vtxes?.length]);
    };
    // Without a ref in its message the payment could belong to either trade; it is put beside the
    // first one alone and not shown twice.
    const { amount } = await report({ ref, message: 'thanks' });
    expect(await standing()).toEqual([
      ['paid', 1],
      ['unpaid', 0],
    ]);
    // The spy has to be in place before the report, because the news goes out while the report is
    // being handled.
    const sent = jest.spyOn(exchange.sandbox.rooms, 'send');
    // This one names the first trade. It takes its place there, and the payment without a ref
    // moves on to the second: the first is released, the second is paid with one doubtful payment
    // beside it.
    expect((await report({ ref })).amount).toBe(amount);
    const [, , news] = sent.mock.calls.findLast(([channel]) => channel.endsWith(`trade_${ref}`)) ?? [];
    expect(news).toMatchObject({ trade_with_role: { similar_vtxes: [] } }); // who looks at it sees that at once
    clock.advance(10_000);
    expect(await standing()).toEqual([
      ['released', 0],
      ['paid', 1],
    ]);
  });

  test('two banks can give two payments the same number', async () => {
    const { ref, clock, status } = await open();
    const { sandbox } = exchange;
    // The same id under two consents. The stranger's report comes first; if ids were compared
    // without their consent, the right one would be taken for a repetition and the trade would
    // stay unpaid.
    const right = { id: '1', ...rightReport(tradeBook(sandbox).named(ref), clock.now()) };
    const [other] = linkedAccounts(sandbox).of(sandbox.users.named('asleep_tam'));
    await bank(sandbox).send({ ...right, consent_id: other?.consent?.id ?? '' });
    await bank(sandbox).send(right);
    expect(await status()).toBe('paid');
  });

  test("of a payment that has nothing to do with it, the buyer isn't told", async () => {
    const { seen } = await open();
    // Neither message nor sender points to this trade. To show it would tell the buyer about the
    // seller's other income.
    await report({ message: 'rent', sender_name: 'PHAM VAN KHAC' });
    expect((await seen('minhanh')).similar_vtxes).toEqual([]);
  });

  test('a report that no bank has signed counts nothing', async () => {
    const { clock, ref, seen, status } = await open();
    // A true report first, for its consent. The forged one copies it and has the right amount and
    // ref, so it lacks nothing but the signature.
    const right = await report({ amount: '1' });
    const forged = { ...right, id: 'forged', amount: (await seen('linh')).trade.fiat_amount, message: ref };
    const send = (signature?: string) =>
      exchange.as()('POST', '/api/v1/bank_payment_reports', forged, signature ? { 'x-bank-signature': signature } : {});
    const guess = createHmac('sha256', '').update(JSON.stringify(forged)).digest('hex');
    // No signature, one of the wrong length, and one of the right length that the bank didn't
    // make. The length is compared first because `timingSafeEqual` throws on unequal ones.
    for (const signature of [undefined, 'x', guess]) expect((await send(signature)).status).toBe(403);
    clock.advance(10_000);
    expect(await status()).toBe('unpaid');
  });

  type Opened = Awaited<ReturnType<typeof open>>;
  const remove = async ({ linh }: Opened) => {
    const [account] = await accountsOf(linh);
    expect((await linh('POST', `${PATH}/${account?.id}/remove`)).text).toBe('true');
  };
  const lock = async () => {
    const { users } = exchange.sandbox;
    users.named('linh').record.status = 'banned';
    // The status was set on the record by hand, so the others have to be told; the trade becomes
    // disputed through this call.
    standing(exchange.sandbox).changed(users.named('linh'));
  };
  const buyer =
    (command: string) =>
    async ({ ref }: Opened) =>
      void (await exchange.as('minhanh')('POST', `/api/v1/trades/${ref}/${command}`, { reason: 'x' }));
  // After a cancel the buyer may have called the money back, so a reopened trade mustn't live on
  // an earlier report.
  const reopen = async (opened: Opened) => {
    await buyer('cancel')(opened);
    await buyer('reopen')(opened);
  };

  // The two statuses belong to the two tests below: the first if it happens before the report, the
  // second if it happens after. With the consent withdrawn beforehand the report isn't heard and
  // the trade stays unpaid; withdrawn afterwards, the trade is already paid and waits for the
  // seller.
  const ends: [string, (opened: Opened) => Promise<unknown>, before: string, after: string][] = [
    ['the seller has withdrawn the consent', remove, 'unpaid', 'paid'],
    ['the consent has ended', () => exchange.operate('end-consent'), 'unpaid', 'paid'],
    ['the seller is locked', lock, 'disputed', 'disputed'],
    ['the trade is disputed', buyer('dispute'), 'disputed', 'disputed'],
    ['the trade is cancelled', buyer('cancel'), 'cancelled', 'cancelled'],
    ['the money may have gone back', reopen, 'paid', 'unpaid'],
  ];
  test.each(ends)('a report releases nothing once %s', async (_, happens, status) => {
    const opened = await open();
    const { fiat_amount: amount } = (await opened.seen('linh')).trade;
    // Reported while all is still well, to get hold of a valid consent id. Its amount fits no
    // trade.
    const known = await report({ amount: '1' });
    await happens(opened);
    // A new id, or it would count as the payment already told of.
    await bank(exchange.sandbox).send({ ...known, amount: String(amount), id: 'the payment' });
    opened.clock.advance(10_000);
    expect(await opened.status()).toBe(status);
  });
  test.each(ends)('nothing is released when, within 5 seconds of the report, %s', async (_, happens, __, status) => {
    const opened = await open();
    await report();
    // Two seconds before the release. The ten that follow lead well past it.
    opened.clock.advance(3000);
    await happens(opened);
    opened.clock.advance(10_000);
    expect(await opened.status()).toBe(status);
    // The buyer mustn't see a countdown to something that won't come.
    expect((await opened.seen('minhanh')).payment_arrival?.seconds_to_release).toBeNull();
    // Only in a trade that is still paid does the seller have to decide, so only there must a
    // notice ask for it.
    if (status !== 'paid') return;
    const { notices, users } = exchange.sandbox;
    expect(notices.of(users.named('linh').id)[0]?.message).toContain('may be from minhanh');
  });
});
