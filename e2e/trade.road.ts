/*
 * Plays P2P trades from the opening of an offer to release, cancellation, expiry and dispute. Most
 * helpers serve to start in the middle: they pick an offer from the public API, create the trade
 * by a direct request and open its page, where one status panel tells how far it has come. Sandbox
 * commands move time on and decide how the other side behaves. Five scenarios run once per face;
 * the others give each participant a fixed one.
 */
import type { Page } from '@playwright/test';
import type { OfferRecord, OffersAnswer } from '@/features/p2p/offers/records';
import { expect, postWithCode, type SandboxControl, test } from './fixtures';

const faces = ['website', 'phone'] as const;
type Face = (typeof faces)[number];

/** On the phone a link opens the app; in a browser it is handed to it. */
const go = (page: Page, face: Face, path: string) =>
  page.goto(face === 'phone' ? `/phone?link=${encodeURIComponent(path)}` : path);

type Wanted = (offer: OfferRecord) => boolean;
const byBankTransfer: Wanted = ({ payment_method }) => payment_method === 'local_bank';

/** The best offer of those that are wanted. */
async function findOffer({ url }: SandboxControl, side: 'sell' | 'buy', coin = 'btc', isWanted = byBankTransfer) {
  // The side is that of whoever made the offer: "sell" finds somebody who sells, so the user of
  // the test buys.
  const query = `scope=public&offer_type=${side}&coin_currency=${coin}&country_code=vn`;
  const { offers } = (await (await fetch(`${url}/api/v1/offers?${query}`)).json()) as OffersAnswer;
  // The first match is taken, so "best" rests on the order in which the server lists the offers.
  const offer = offers.find(isWanted);
  // Stopping here names the cause; otherwise the test would fail later on an undefined offer.
  if (!offer) throw new Error('Nobody has such an offer');
  return offer;
}
/**
 * The coin in the path is fixed to btc, which fits the two callers: both pass offers found with
 * the default coin.
 */
const addressOf = ({ id, canonical_name }: OfferRecord) => `/btc/vn/offers/${id}-${canonical_name}`;

const press = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).click();
/**
 * The check repeats until it passes or times out, so it also waits for a state that is still on
 * its way.
 */
const reads = (page: Page, text: string | RegExp) => expect(page.getByTestId('trade-now')).toContainText(text);

/** Somebody takes an offer and looks at the trade. */
async function takeOffer(page: Page, face: Face, offer: OfferRecord, details = {}): Promise<string> {
  // The smallest amount the offer allows, unless details say otherwise: they are spread last, so a
  // coin_amount in them wins.
  const data = { offer_id: offer.id, coin_amount: offer.min_amount, ...details };
  // The trade is made by a request and not by clicks, so the page must already be signed in.
  const { ref } = await (await postWithCode(page, '/api/v1/trades', data)).json();
  await go(page, face, `/${offer.coin_currency}/vn/trades/${ref}`);
  await agreeToTerms(page);
  return ref;
}

/** Linh buys from somebody who does nothing by themselves. */
async function buy(sandbox: SandboxControl, page: Page, face: Face) {
  const offer = await findOffer(sandbox, 'sell');
  // Set before the trade exists, so the seller is passive from its first moment.
  await sandbox.do('character', { username: offer.username, character: 'absent' });
  await sandbox.signIn(page, 'linh');
  // An offer without a payment time counts as 15 minutes.
  return { ref: await takeOffer(page, face, offer), seller: offer.username, minutes: offer.payment_time ?? 15 };
}

/** Where the seller has terms, they come before the account. */
async function agreeToTerms(page: Page) {
  // The panel has to be there first, because isVisible answers at once without waiting: on a page
  // still loading, terms would be taken for missing.
  await expect(page.getByTestId('trade-now')).toBeVisible();
  const terms = page.getByTestId('terms-of-trade-checkbox');
  if (!(await terms.isVisible())) return;
  await terms.click();
  await press(page, 'I am ready to pay');
}

for (const face of faces) {
  test(`${face}: from a stranger's first click on an offer to the coin in the wallet`, async ({ sandbox, open }) => {
    const page = await open(face);
    // Nobody is signed in yet; the login is reached from the offer itself.
    await go(page, face, addressOf(await findOffer(sandbox, 'sell')));
    await page.getByTestId('open-trade').click();

    // The login comes in between; its mail opens the app anew.
    await expect(page.getByText('Log in or create an account to continue.')).toBeVisible();
    await page.getByRole('textbox', { name: 'Email' }).fill('linh@example.com');
    await press(page, 'Email me a login link');
    await expect(page.getByText("We've sent a login link to linh@example.com")).toBeVisible();
    // The first letter in the outbox is taken to be the login mail. Only the path of its link is
    // used, opened in the same page.
    const { letters } = await (await fetch(`${sandbox.url}/sandbox/api/outbox`)).json();
    await go(page, face, new URL(letters[0].link).pathname);

    // The login leads back into the same offer: the bank is chosen right away, without opening the
    // offer again.
    await page.getByTestId('from-bank-name').click();
    await page.getByText('Vietcombank', { exact: true }).click();
    await press(page, 'Confirm');
    await press(page, 'Open the trade');

    await agreeToTerms(page);
    await expect(page.getByText('Account number')).toBeVisible();
    await press(page, 'I have paid the seller');
    await press(page, 'Yes');
    await reads(page, 'Checking the payment');
    // This seller was not made absent, so a minute on the sandbox clock is enough for the coin to
    // be released.
    await sandbox.do('advance', { minutes: '1' });
    await reads(page, 'The BTC is yours.');
    await press(page, 'See your balance');
    // The text can stand in the page more than once, partly hidden, so the first visible one
    // counts.
    await expect(page.getByText('Your total balance').filter({ visible: true }).first()).toBeVisible();
  });

  test(`${face}: a seller says where to be paid and releases the coin`, async ({ sandbox, open }) => {
    const page = await open(face);
    const offer = await findOffer(sandbox, 'buy');
    // The bank is read from the offer and not fixed, since offers can differ in the banks they
    // name.
    const bank = offer.payment_info?.[0]?.options?.[0]?.bank_name ?? '';
    await sandbox.signIn(page, 'linh');
    await go(page, face, addressOf(offer));
    await page.getByTestId('open-trade').click();
    await page.getByTestId('bank_name').click();
    await page.getByRole('listbox', { name: 'Bank' }).getByText(bank, { exact: true }).click();
    await page.getByRole('textbox', { name: 'Account number' }).fill('0071001234567');
    await page.getByRole('textbox', { name: 'Name on the account' }).fill('TRAN THI LINH');
    await press(page, 'Continue');
    await press(page, 'Open the trade');

    await reads(page, 'Waiting for payment');
    await sandbox.do('advance', { minutes: '1' });
    // A transfer takes a while: nobody is accused before.
    await expect(page.getByRole('button', { name: /I have not received the payment$/ })).toBeDisabled();
    await press(page, 'I have received the payment');
    const release = page.getByRole('button', { name: 'Release the BTC' });
    // Confirming the payment is not enough: the release stays locked until the extra box is
    // ticked.
    await expect(release).toBeDisabled();
    await page.getByTestId('has-seen-money').click();
    await release.click();
    await reads(page, 'You have the money');
    await press(page, 'See your balance');
  });

  test(`${face}: giving up a trade takes a second yes, and coming back to it another one`, async ({
    sandbox,
    open,
  }) => {
    const page = await open(face);
    const { seller } = await buy(sandbox, page, face);
    await press(page, 'Cancel the trade');
    await press(page, 'Keep the trade');
    // Keeping the trade closes the dialog and changes nothing: the time to pay goes on.
    await expect(page.getByTestId('dialog-confirm')).toBeHidden();
    await reads(page, 'Time left to pay');

    await press(page, 'Cancel the trade');
    await page.getByTestId('dialog-confirm').click();
    await reads(page, `The BTC went back to ${seller}.`);
    await press(page, 'Reopen the trade');
    await reads(page, "If you've already paid, don't pay again"); // and whoever hasn't has time to
    await reads(page, 'Time left');
  });

  test(`${face}: when the time runs out, the trade ends by itself`, async ({ sandbox, open }) => {
    const page = await open(face);
    const { seller, minutes } = await buy(sandbox, page, face);
    // During the first minute the timer shows one minute less than the full time: 15 minutes give
    // the pattern 14:\d\d, which fits from 14:59 down to 14:00.
    await expect(page.getByRole('timer').first()).toHaveText(new RegExp(`^${minutes - 1}:\\d\\d$`));
    // One minute beyond the limit, 16 for an offer of 15, so the deadline has passed.
    await sandbox.do('advance', { minutes: String(minutes + 1) });
    await reads(page, `Time ran out before you confirmed your payment, so the BTC went back to ${seller}.`);
    await expect(page.getByRole('button', { name: 'I have paid the seller' })).toBeHidden();
  });

  test(`${face}: a line that breaks in the middle of a command leaves the truth`, async ({
    sandbox,
    open,
    expectProblem,
  }) => {
    expectProblem(/Failed to load resource|WebSocket/);
    const page = await open(face);
    const { ref } = await buy(sandbox, page, face);

    // The exchange carries it out, but for a while nobody hears of it.
    let isAway = false;
    // Counts the commands that leave the page; a page that blindly repeated its command would
    // bring this to 2.
    let sent = 0;
    // The pattern covers the trade itself and everything below its address, so reading the state
    // fails along with the command.
    await page.route(`**/api/v1/trades/${ref}**`, async route => {
      if (route.request().method() === 'POST') {
        sent += 1;
        isAway = true;
        // The command really reaches the server, but its response is dropped and the abort below
        // tells the page that the request failed. isAway is set before this wait, so that reads
        // made in the meantime fail as well.
        await route.fetch();
      }
      return isAway ? route.abort() : route.continue();
    });
    // The live connection has to go too, or the page could hear of the change that way while its
    // requests fail.
    await sandbox.do('disconnect', { seconds: '60' });
    await press(page, 'I have paid the seller');
    await press(page, 'Yes');
    await expect(page.getByText(/^This is taking longer than usual/)).toBeVisible({ timeout: 10_000 });
    // With no answer the page keeps the last state it knows and does not claim that the payment
    // was reported.
    await reads(page, 'Time left to pay');

    // Requests get through again. The page has to find the new state by reading it, without
    // sending the command a second time.
    isAway = false;
    await expect(page.getByTestId('trade-now')).toContainText('Checking the payment', { timeout: 10_000 });
    expect(sent).toBe(1);
  });
}

test('two people follow each other live, and the support team decides between them', async ({ sandbox, open }) => {
  const [buyer, seller] = [await open('website'), await open('phone')];
  // The offer must belong to linh, because the test later signs in as its owner and plays the
  // seller too.
  const offer = await findOffer(sandbox, 'sell', 'usdt', ({ username }) => username === 'linh');
  await sandbox.signIn(buyer, 'chidi');
  const ref = await takeOffer(buyer, 'website', offer);
  await sandbox.signIn(seller, 'linh');
  await go(seller, 'phone', `/usdt/vn/trades/${ref}`);
  await reads(seller, 'Waiting for payment');

  await press(buyer, 'I have paid the seller');
  await press(buyer, 'Yes');
  await reads(seller, "chidi says they've sent the money.");

  await press(buyer, 'Something wrong?');
  const dispute = buyer.getByTestId('dialog-confirm');
  await buyer.getByText(/^I've paid and have the receipt/).click();
  // One of the two statements is not enough to open the dispute.
  await expect(dispute).toBeDisabled();
  await buyer.getByText(/^I'm opening this dispute because of a real problem/).click();
  await dispute.click();
  // Only the buyer opened the dispute, but both pages have to show it.
  for (const page of [buyer, seller]) await reads(page, 'Our support team is looking at this trade.');

  // No receipt arrives: the seller keeps the coin.
  await sandbox.do('advance', { minutes: '4' });
  await reads(seller, 'Our support team decided to return your USDT to your wallet.');
  await reads(buyer, 'This trade is over');
});

test('whoever cancels while the coin is released reads the same end as the other', async ({
  sandbox,
  open,
  expectProblem,
}) => {
  expectProblem(/Failed to load resource/);
  const [buyer, seller] = [await open('phone'), await open('website')];
  const offer = await findOffer(sandbox, 'sell', 'usdt', ({ username }) => username === 'linh');
  await sandbox.signIn(buyer, 'chidi');
  const ref = await takeOffer(buyer, 'phone', offer);
  // The sandbox reports the payment in place of the buyer's own clicks, and the buyer's page still
  // offers to cancel.
  await sandbox.do('pay-trade', { ref });
  await sandbox.signIn(seller, 'linh', `/usdt/vn/trades/${ref}`);

  // Both dialogs are prepared until one click is left in each, so that the two commands can cross.
  await press(seller, 'I have received the payment');
  await seller.getByTestId('has-seen-money').click();
  await press(buyer, 'Cancel the trade');
  await buyer.getByTestId('amount-is-correct').click();
  await buyer.getByTestId('ref-is-correct').click();
  // The cancel is still on its way when the coin goes.
  const cancelling = `**/api/v1/trades/${ref}/cancel`;
  // Holds the cancel request in the buyer's browser until the seller's page reports the release;
  // only then does it go on to the server.
  await buyer.route(cancelling, async route => {
    await reads(seller, 'You have the money');
    await route.continue();
  });
  // The wait starts before the click but is not awaited here: the answer comes only after the
  // seller has confirmed, and that click is still to come.
  const answer = buyer.waitForResponse(cancelling);
  await buyer.getByTestId('dialog-confirm').click();
  await seller.getByTestId('dialog-confirm').click();
  // The server refuses the late cancel, and the buyer's page has to show the release instead of a
  // cancelled trade.
  expect((await answer).ok()).toBe(false);
  await reads(buyer, 'The USDT is yours.');
});

test('a seller without the coin sees it arrive, and only then is the buyer asked to pay', async ({ sandbox, open }) => {
  const page = await open('phone');
  // More than the 0.01420310 BTC this user starts with in the wallet tests, so the coin for the
  // trade has to be deposited first.
  const amount = '0.03';
  const offer = await findOffer(sandbox, 'buy', 'btc', one => byBankTransfer(one) && Number(one.max_amount) > 0.03);
  await sandbox.do('character', { username: offer.username, character: 'absent' });
  await sandbox.signIn(page, 'linh');
  const payment_details = { bank_name: 'Vietcombank', bank_account_number: '0071001234567' };
  // The coin_amount given here replaces the offer's minimum.
  const ref = await takeOffer(page, 'phone', offer, { coin_amount: amount, payment_details });
  // Time is held before the deposit is made, so that Pending can be seen for certain; the minute
  // added below lets the deposit go through.
  await sandbox.do('hold-time');
  await sandbox.do('deposit-for-trade', { ref });
  await expect(page.getByTestId('list-coin-deposits')).toContainText('Pending');
  await sandbox.do('advance', { minutes: '1' });
  await reads(page, 'Waiting for payment');
});
