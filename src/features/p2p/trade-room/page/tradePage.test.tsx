/*
 * Drives the whole trade page as Linh, with the real features over a faked server, and checks the
 * words on the screen and the commands that are sent. A test usually calls open() with the trade
 * as the servers tell it, presses buttons by their names, and reads the requests through the
 * function that open() returns. In trade(), the first argument changes the trade itself and the
 * second what surrounds it, such as the role or the payment details. Answers can be replaced while
 * the page is open, which is how a trade changes behind the reader's back.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { setEnvConfig } from '@/core/env/globals';
import { locationSlice } from '@/core/location';
import { stateGo } from '@/core/location/actions';
import { setCurrentUser } from '@/core/session/actions';
import { sessionFeature } from '@/core/session/feature';
import { socketFeature } from '@/core/socket/feature';
import { type AppStore, dispatchAction, getStore, reinitializeReducers } from '@/core/store';
import { setToaster } from '@/core/toast';
import { renderApp } from '@/testing/renderApp';
import { server } from '@/testing/server';
import { loadTrade } from '../actions';
import { message, trade } from '../example';
import type { TradeWithRole } from '../records';
import TradePage, { features } from '.';

beforeAll(() =>
  setEnvConfig({
    coinCurrencyConfig: { coin_currencies: ['btc'], coin_names: {}, not_coin_modes: [], precision_digits: { btc: 8 } },
    serverEnv: { coin_currency: 'btc', currencies: ['VND'], fiat_tokens: ['vndk'] },
  }),
);
// Nearly all tests open the same T1, so a trade left in the store could be taken for that of the
// next test.
afterEach(() => void dispatchAction(reinitializeReducers()));

/**
 * The trade is read from this path, and its commands are posted to paths below it.
 */
const path = '/api/v1/trades/T1';

/** Linh opens the page of the trade T1. */
function open(shown: TradeWithRole | undefined, user = {}) {
  // What a test gives for the user comes last and so wins, as where p2p_v2_enabled is turned off.
  const linh = { id: 3, username: 'linh', p2p_v2_enabled: true, ...user };
  server.answers('/api/v1/users/me', linh);
  server.answers('/api/v1/loyalties/profile', {});
  server.answers('/api/v1/messages', { messages: [] });
  server.answers(`${path}/feedback`, null);
  // Without a trade the path keeps whatever the test has set for it before: a refusal, or nothing
  // at all.
  if (shown) server.answers(path, shown);
  const match = { params: { ref: 'T1' } };
  const { store } = renderApp(<TradePage match={match} />, ...features, sessionFeature, socketFeature, {
    slices: [locationSlice],
  });
  act(() => void store.dispatch(setCurrentUser(linh)));
  // The requests are filtered anew at each call, so the same function can be asked inside waitFor
  // until the command has gone out.
  return (word: string) => server.requests.filter(one => one.method === 'POST' && one.path === `${path}/${word}`);
}

/**
 * Waits for the button to appear, so tests can press one after another without waiting for dialogs
 * themselves.
 */
const press = async (name: string) => fireEvent.press(await screen.findByRole('button', { name }));

test('a payment that could not be marked can be marked again', async () => {
  const sent = open(trade());
  server.refuses(`${path}/mark_as_paid`, 'Please try again.', { method: 'POST' });
  // The refusal stays in place for both rounds. The second can reach a count of 2 only if the
  // button and its question have come back after the first failed.
  for (const times of [1, 2]) {
    await press('I have paid the seller');
    await press('Yes');
    await waitFor(() => expect(sent('mark_as_paid')).toHaveLength(times));
  }
});

test('a buyer whose seller was locked reads that they must not pay, and where support decides about money on its way', async () => {
  // is_payment_stopped is what takes the payment information off the page. The way to say that
  // money has already gone must remain, and it sends the same mark_as_paid as the usual button.
  const sent = open(trade({ is_payment_stopped: true, is_seller_banned: true }, { payment_details: null }));
  expect(await screen.findByText("Don't pay")).toBeOnTheScreen();
  expect(screen.getByText(/^Time left/)).toBeOnTheScreen();
  expect(screen.queryByTestId('payment-information')).toBeNull();
  expect(screen.queryByTestId('trade-amount')).toBeNull();
  expect(screen.queryByText(/^You (send|pay)$/)).toBeNull();
  expect(screen.queryByRole('button', { name: 'I have paid the seller' })).toBeNull();
  await press("I've already paid");
  await press('Yes');
  await waitFor(() => expect(sent('mark_as_paid')).toHaveLength(1));
});

test('who cannot pay is asked before the trade ends', async () => {
  const sent = open(trade({ enable_picking_checkpoint: true }));
  await press("I can't pay right now");
  // The first press may only open the question. Without this check, a trade given up at once would
  // pass the test too.
  expect(sent('unpick')).toHaveLength(0);
  await press('Cancel the trade');
  await waitFor(() => expect(sent('unpick')).toHaveLength(1));
});

test('whoever paid and would cancel in a dispute is not sent to open another one', async () => {
  // The trade is in dispute already, so the advice has to point to the support team instead of to
  // a new dispute.
  open(trade({ status: 'disputed' }));
  await press('Cancel the trade');
  expect(await screen.findByText(/has been paid, don't cancel. Our support team is already looking/)).toBeOnTheScreen();
  expect(screen.queryByText(/Open a dispute instead/)).toBeNull();
});

test.each([
  ['paid', /can still redeem the gift card afterwards/],
  ['disputed', /^Don't cancel if you've already sent the code/],
] as const)('a code that is not redeemed yet is no reason to cancel: %s', async (status, warning) => {
  open(trade({ status, gift_card_type: 'amazon' }));
  await press('Cancel the trade');
  expect(await screen.findByText(warning)).toBeOnTheScreen();
});

test('a buyer who has brought the trade back reads that they must not pay twice', async () => {
  // Starts from the example's own offer_data, so that the terms are the one thing that differs in
  // it.
  const offer_data = { ...trade().trade.offer_data, terms_of_trade: 'Same bank only.' };
  open(trade({ is_reopened: true, offer_data }));
  expect(await screen.findByText(/^If you've already paid, don't pay again/)).toBeOnTheScreen();
  expect(screen.queryByText(/^Send exactly this amount|^Time left to pay|^You pay$/)).toBeNull();
});

test('nor must they give a second gift card', async () => {
  // The same reopened trade as above, but paid with a code: the warning has to speak of the code
  // and not of money.
  open(trade({ is_reopened: true, gift_card_type: 'amazon' }));
  expect(await screen.findByText(/^If you've already sent the code, don't send another/)).toBeOnTheScreen();
});

test.each([
  ['paid', true],
  ['released', false],
] as const)('a seller who was locked holds up a trade only while it goes on: %s', async (status, isHeldUp) => {
  open(trade({ status, is_seller_banned: true }));
  // Waits until the trade is there. On a page that is still loading the words are missing anyway,
  // and the released case would prove nothing.
  await screen.findByTestId('trade-now');
  expect(Boolean(screen.queryByText(/The coins stay locked/))).toBe(isHeldUp);
});

// The last value says whether the receipt is asked for. It is left out for two different reasons:
// one was sent, or a gift card was the payment.
test.each([
  ['nothing yet', {}, true],
  ['a receipt', { payment_receipt_details: { proof_url: '/receipt.png' } }, false],
  ['a gift card, which has none', { gift_card_type: 'Xbox' }, false],
])(
  'in a dispute the buyer is asked for the receipt that decides it, as long as it is missing: %s',
  async (_, sent, isAsked) => {
    open(trade({ status: 'disputed', ...sent }));
    // This line shows in all three cases, so finding it means the page is ready before something
    // is expected to be absent.
    expect(await screen.findByText(/Don't agree to anything outside this chat/)).toBeOnTheScreen();
    expect(Boolean(screen.queryByText(/send a picture of your payment receipt/))).toBe(isAsked);
  },
);

test('a buyer who may have sent another amount is not asked for the money again, and reads what has come', async () => {
  // The currency differs from the trade's VND, and the bare 65 has to come out as 65.00 USD,
  // together with its description.
  const payment = { amount: '65', currency: 'USD', description: 'coffee' };
  open(trade({}, { releases_itself: true, similar_vtxes: [payment] }));
  expect(await screen.findByText(/don't send the money again/)).toBeOnTheScreen();
  expect(screen.queryByText(/Send exactly this amount/)).toBeNull();
  expect(screen.getByTestId('similar-transactions')).toHaveTextContent(/65\.00 USD.*coffee/);
  expect(screen.getByRole('button', { name: 'I have paid the seller' })).toBeOnTheScreen();
});

test('a seller is warned of money that comes from another name than the buyer has', async () => {
  const payment = { amount: '1642176', currency: 'VND', description: 'T1', sender_name: 'PHAM VAN KHAC' };
  // The payment carries both the sender's name and the mark that it is another's. The warning
  // names linh, the buyer whom the seller knows from the trade.
  const similar_vtxes = [{ ...payment, is_other_sender: true }];
  open(trade({ status: 'paid' }, { role: 'seller', releases_itself: true, similar_vtxes }));
  expect(await screen.findByText(/This isn't linh's name, so it may be a scam/)).toBeOnTheScreen();
});

test('a seller whose coin goes in seconds is not told that there are minutes to check the payment', async () => {
  // Five seconds are left until the release, so the page has to speak of a few seconds and drop
  // the time for checking altogether.
  const payment_arrival = { amount: '1642176', currency: 'VND', description: 'T1', seconds_to_release: 5 };
  open(trade({ status: 'paid' }, { role: 'seller', releases_itself: true, payment_arrival }));
  expect(await screen.findByText(/linh gets the .* in a few seconds/)).toBeOnTheScreen();
  expect(screen.queryByText('Time left to check the payment')).toBeNull();
});

test('a seller whose bank speaks for them is not hurried, nor told that the buyer said what only the bank did', async () => {
  const payment = { amount: '1', currency: 'VND', description: 'T1' };
  open(trade({ status: 'paid' }, { role: 'seller', releases_itself: true }));
  expect(await screen.findByText(/^Time left for your bank/)).toBeOnTheScreen();
  // The first page has to go before the second opens, or its words could still be found. The
  // second trade has a similar payment but no releases_itself, and there the step reads as marked
  // by the buyer.
  screen.unmount();
  open(trade({ status: 'paid' }, { role: 'seller', similar_vtxes: [payment] }));
  expect(await screen.findByText('Marked as paid')).toBeOnTheScreen();
});

test('who sells to a wallet waits for its money, and for nobody to accept', async () => {
  // In this status the seller's steps carry other names: the deposit step speaks of the money, and
  // the one after it of the locked coins.
  open(trade({ status: 'awaiting_fiat', use_fiat_deposit: true }, { role: 'seller' }));
  expect(await screen.findByTestId('step-deposit')).toHaveTextContent(/Money ready/);
  expect(screen.getByTestId('step-wait-for-buyer-fiat')).toHaveTextContent(/Coins locked/);
});

test('who has paid a trade that was over already reads how to bring it back', async () => {
  const payment = { amount: '1642176', currency: 'VND', description: 'T1' };
  // A cancelled trade alone would not bring this advice; the payment that was found for it does.
  open(trade({ status: 'cancelled' }, { similar_vtxes: [payment] }));
  expect(await screen.findByText(/don't send the money again: press Reopen the trade/)).toBeOnTheScreen();
  expect(screen.getByRole('button', { name: 'Reopen the trade' })).toBeOnTheScreen();
  expect(screen.queryByText('See offers')).toBeNull(); // they would pay again there
});

test('after the support team has decided, nobody reads that the seller still has to check a payment', async () => {
  const payment = { amount: '1642176', currency: 'VND', description: 'T1' };
  // The same cancelled trade and payment as in the test before. What differs is
  // completed_from_dispute_status, which tells that the decision has been made.
  open(trade({ status: 'cancelled', completed_from_dispute_status: 'cancelled' }, { similar_vtxes: [payment] }));
  await screen.findByTestId('trade-now');
  expect(screen.queryByText(/has to check it/)).toBeNull();
});

test.each([
  ['paid', 1],
  ['cancelled', 0],
  ['aborted', 0],
] as const)('only a trade that still brings coins says where they will go: %s', async (status, times) => {
  open(trade({ status }, { coin_withdrawal_address: 'bc1qar0srrr7xfkvy5l643lydnw9re59gtzzwf5mdq' }));
  await screen.findByTestId('trade-now');
  // queryAllByText gives an empty list instead of failing, so one line serves the cases with one
  // heading and with none.
  expect(screen.queryAllByText('Where your coins will go')).toHaveLength(times);
});

test('a gift card is paid with its code: without one there is nothing to confirm', async () => {
  open(trade({ gift_card_type: 'Xbox' }, { payment_method: 'Gift Cards', payment_details: {} }));
  const code = {
    ...message({ id: 7, user_id: 3, sender_name: 'linh' }),
    content: 'Gift card code for Xbox: ABCD-1234',
  };
  // Reading and sending messages share a path. Naming the method keeps this answer apart from the
  // empty list that open() has set for reading.
  server.answers('/api/v1/messages', code, { method: 'POST' });
  fireEvent.changeText(await screen.findByTestId('card-code'), 'ABCD-1234');
  // Typing the code is not enough: the button to confirm must stay away until the code has been
  // sent, and the next two presses show that it then comes.
  expect(screen.queryByRole('button', { name: 'I have paid the seller' })).toBeNull();
  await press('Send the code');
  await press('I have paid the seller');
  expect(await screen.findByText(/the code ABCD-1234\. Is this gift card worth/)).toBeOnTheScreen();
});

test('a trade that could not be loaded can be asked for again', async () => {
  // Set before the page opens, since the page asks for the trade as soon as it is rendered.
  server.refuses(path, 'Too busy', { status: 503 });
  open(undefined);
  const retry = await screen.findByRole('button', { name: 'Try again' });
  // The refusal is replaced before the press, so the second request finds a trade.
  server.answers(path, trade());
  fireEvent.press(retry);
  expect(await screen.findByTestId('trade-now')).toBeOnTheScreen();
});

test('a trade that is being paid stays on the screen while the line is away, says so, and catches up', async () => {
  open(trade());
  await screen.findByTestId('payment-information');
  server.isAway();
  // Asks again while the servers are away, so that the page learns of it. What was loaded before
  // must survive this failure, with the account number and the button still usable.
  act(() => dispatchAction(loadTrade({ ref: 'T1' })));
  expect(await screen.findByText(/this may have changed/)).toBeOnTheScreen();
  expect(screen.getByText('0071001234567')).toBeOnTheScreen();
  expect(screen.getByRole('button', { name: 'I have paid the seller' })).toBeEnabled();

  server.answers(path, trade({ status: 'paid' }));
  // Nothing in the test asks for the trade again, so the page has to do so by itself; the long
  // timeout leaves room for the wait between its attempts.
  await waitFor(() => expect(screen.queryByText(/this may have changed/)).not.toBeOnTheScreen(), { timeout: 12_000 });
  expect(screen.getByText('You paid here')).toBeOnTheScreen();
});

test('a wrong trade number is no matter of trying again', async () => {
  // Nothing answers for T1 here, and the page has to take that as a trade that does not exist, not
  // as a failed load.
  open(undefined);
  expect(await screen.findByText(/^There's no such trade/)).toBeOnTheScreen();
  expect(screen.queryByRole('button', { name: 'Try again' })).toBeNull();
});

test('a command that comes too late shows how the trade stands now', async () => {
  open(trade());
  await press('I have paid the seller');
  // The question repeats the amount and the last four digits of the account: 0071001234567 becomes
  // ··4567.
  expect(screen.getByText(/^Have you sent 1,642,176.* VND to Vietcombank ··4567\?$/)).toBeOnTheScreen();
  // The trade changes only now, with the question already open. The refused command has to make
  // the page load the trade again, which then offers to reopen it.
  server.refuses(`${path}/mark_as_paid`, 'This trade has just changed.', { method: 'POST' });
  server.answers(path, trade({ status: 'cancelled' }));
  await press('Yes');
  expect(await screen.findByRole('button', { name: 'Reopen the trade' })).toBeOnTheScreen();
});

test('two taps send one reminder', async () => {
  const sent = open(trade({ status: 'paid', remaining_reminds: { app: 3, phone: 1 } }));
  server.answers(`${path}/remind`, true, { method: 'POST' });
  await press('Remind minhanh');
  const button = screen.getByRole('button', { name: 'In the app (3)' });
  fireEvent.press(button);
  await waitFor(() => expect(sent('remind')).toHaveLength(1));
  fireEvent.press(button);
  // A second reminder would need a moment to go out. Counting at once would find one request even
  // if another were on its way.
  await act(() => new Promise(resolve => setTimeout(resolve, 20)));
  expect(sent('remind')).toHaveLength(1);
});

test('a seller whose money has not come says so in one press', async () => {
  const sent = open(trade({ status: 'paid' }, { role: 'seller' }));
  server.answers(`${path}/dispute`, true, { method: 'POST' });
  await press('I have not received the payment');
  await press('Open a dispute');
  // The reason is sent without having been chosen, as the button already says it. The list must
  // match in length too, so a second dispute would fail here.
  await waitFor(() => expect(sent('dispute')).toMatchObject([{ body: { reason: "I haven't been paid" } }]));
});

test.each([
  ['', 1],
  ['Xbox', 0],
])('a seller is asked about the account that paid only where one did: "%s"', async (gift_card_type, count) => {
  open(trade({ status: 'paid', gift_card_type }, { role: 'seller' }));
  await press('I have not received the payment');
  // Shows that the dialog is open, so a count of 0 below means that the answer is left out and not
  // that nothing is there yet.
  expect(screen.getByText("I haven't been paid")).toBeOnTheScreen();
  expect(screen.queryAllByText('The money came from a suspicious account')).toHaveLength(count);
});

// The answers are listed in the order they are pressed. With a receipt to speak of, the older
// screens take three steps and the newer ones two; for a card both take the same two.
test.each([
  ['older', false, '', ["I've paid, but the seller hasn't released the coins", /^I have a receipt/, /real problem/]],
  ['newer', true, '', [/^I've paid and have the receipt/, /real problem/]],
  // Of a card there is no receipt.
  ['older', false, 'Xbox', ["I've paid, but the seller hasn't released the coins", /real problem/]],
  ['newer', true, 'Xbox', ["I've paid, but the seller hasn't released the coins", /real problem/]],
] as const)(
  'a buyer on the %s screens stands by the dispute first',
  async (_, p2p_v2_enabled, gift_card_type, answers) => {
    open(trade({ status: 'paid', gift_card_type }), { p2p_v2_enabled });
    await press('Something wrong?');
    // Looks the button up anew for each check, as it may have been drawn again after an answer.
    const confirm = () => screen.getByTestId('dialog-confirm');
    for (const answer of answers) {
      // Checked before each answer, so no step but the last may open the way to the dispute.
      expect(confirm()).toBeDisabled();
      fireEvent.press(screen.getByText(answer));
    }
    expect(confirm()).toBeEnabled();
  },
);

test('the partner is reminded by whatever way is left', async () => {
  const sent = open(trade({ status: 'paid', remaining_reminds: { app: 0, phone: 2 } }));
  server.answers(`${path}/remind`, true, { method: 'POST' });
  await press('Remind minhanh');
  // A way that is used up stays in sight with its count of 0, but cannot be pressed; the phone
  // still has 2 left.
  expect(screen.getByRole('button', { name: 'In the app (0)' })).toBeDisabled();
  await press('By phone call (2)');
  await waitFor(() => expect(sent('remind')).toMatchObject([{ body: { channel: 'phone' } }]));
});

test('a report that was not sent keeps its words', async () => {
  const sent = open(trade({ status: 'disputed' }, { role: 'seller' }));
  server.refuses(`${path}/report`, 'Nobody is there.', { method: 'POST' });
  await press('Report linh');
  fireEvent.changeText(screen.getByLabelText('What happened?'), 'A false receipt');
  await press('Yes');
  expect(await screen.findByText('Nobody is there.')).toBeOnTheScreen();
  await press('Report linh');
  // The refusal closed the dialog, and opening it again has to bring back what was typed. One
  // report went out in all: opening the dialog sends nothing.
  expect(screen.getByLabelText('What happened?')).toHaveDisplayValue('A false receipt');
  expect(sent('report')).toMatchObject([{ body: { reason: 'A false receipt' } }]);
});

test('coins that need a tag to arrive show it beside their address', async () => {
  open(
    trade({ status: 'awaiting', coin_currency: 'xrp' }, { role: 'seller', coin_deposit_address: 'rAddress?dt=4711' }),
  );
  // The text must match as a whole, so this fails if "?dt=4711" is still attached to the address.
  // The tag after it has to stand in a place of its own.
  expect(await screen.findByText('rAddress')).toBeOnTheScreen();
  expect(screen.getByTestId('destination-tag')).toHaveTextContent(/4711/);
});

test('a trade that is done says how long it took, in whatever form the servers write its times', async () => {
  open(
    trade({ status: 'released', created_at: '2026/03/01 09:30:00 +0000', released_at: '2026/03/01 09:34:00 +0000' }),
  );
  expect(await screen.findByText(/It took 4 minutes\.$/)).toBeOnTheScreen();
});

test("that a payment goes to another bank than the buyer's is told when a trade begins, and not days later", async () => {
  const show = jest.fn();
  setToaster({ show, hide: () => {} });
  const openAt = async (moment: Date) => {
    // Writes the moment in the servers' form: 2026-03-01T00:00:00.000Z becomes "2026/03/01
    // 00:00:00 +0000".
    const created_at = `${moment.toISOString().slice(0, 19).replaceAll('-', '/').replace('T', ' ')} +0000`;
    // The time serves as the ref as well, so the two trades differ in it.
    open(trade({ ref: created_at, created_at, source_data: { from_bank_name: 'Techcombank' } }));
    await screen.findByTestId('payment-information');
    // Leaves time for a notice to come up; otherwise its absence would be checked too early.
    await act(() => new Promise(resolve => setTimeout(resolve, 50)));
    screen.unmount();
  };
  // The old trade has to go first: the calls of show are not cleared in between, so a notice for
  // the new one would break the check that there was none.
  await openAt(new Date('2026-03-01'));
  expect(show).not.toHaveBeenCalled();
  await openAt(new Date());
  expect(show).toHaveBeenCalledWith(expect.stringContaining('No account at Techcombank'), expect.anything());
});

test('who bought coins for an investment is led back to it', async () => {
  open(trade({ status: 'released' }, { investment_ref: 'INV7' }));
  // The spy passes actions on to the real store. It is set before the press, and other actions may
  // be dispatched as well, so the check looks for this one among them.
  const moves = jest.spyOn(getStore() as AppStore, 'dispatch');
  await press('Back to your investment');
  expect(moves).toHaveBeenCalledWith(
    stateGo({ type: 'root.investmentDetails', payload: { ref: 'INV7', mode: 'invest' } }),
  );
});
