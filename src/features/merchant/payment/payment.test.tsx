/*
 * Runs the whole payment page against a stubbed server and checks what the payer can read and
 * press. open() sets the answers, renders the page with its features and returns handles to push
 * socket news, to switch to another charge or to raise the verified level. Tests replace server
 * answers as they go, so order counts: an answer has to stand before the press or the timer that
 * asks for it. The amounts build on the example charge, which costs 25 USDT or 0.0005 BTC.
 */
import { act, fireEvent, screen, waitFor, within } from '@testing-library/react-native';
import { useState } from 'react';
import { takeEvery } from 'typed-redux-saga';
import { COIN_CURRENCY_CONFIG, setEnvConfig } from '@/core/env/globals';
import { locationSlice } from '@/core/location';
import { stateGo } from '@/core/location/actions';
import { useIsLoggedIn } from '@/core/session';
import { setCurrentUser } from '@/core/session/actions';
import { sessionFeature } from '@/core/session/feature';
import { socketMessageReceived } from '@/core/socket';
import { socketFeature } from '@/core/socket/feature';
import { createAppStore } from '@/core/store';
import { coinDepositFeature } from '@/features/wallet/dashboard/histories/coin-deposits/feature';
import { openURL } from '@/platform/openURL';
import { renderApp } from '@/testing/renderApp';
import { server } from '@/testing/server';
import { coinAccount, fiatAccount, openWalletMarket } from '@/testing/wallet';
import { loadMerchantPaymentSuccess, payMerchantPaymentFail } from './actions';
import { charge } from './example';
import { merchantPaymentFeature } from './feature';
import PaymentPage, { features } from './index';
import type { MerchantCharge } from './records';
import { PendingChargeResumingDialog } from './resuming';
import { merchantPaymentDetails } from './slice';

// Mocked so that a redirect is only recorded; the tests look at the address and the target it was
// called with.
jest.mock('@/platform/openURL', () => ({ openURL: jest.fn() }));

const path = '/api/v1/payer/merchant_charges/TEA7';
/**
 * Level 1 is one short of the level 2 that the refusals below require. The id 3 returns as the
 * prefix of the socket channels.
 */
const me = { id: 3, username: 'linh', level: 1, allowed_payment_gateway_features: ['view_payment'] };

/**
 * `facts` change the example charge for the first load and for later news. Each entry of
 * `balances` becomes a coin account; the default of 100 USDT covers the 25 asked for.
 */
function open(facts: Partial<MerchantCharge> = {}, balances: Record<string, string> = { usdt: '100' }) {
  openWalletMarket();
  server.answers(path, charge(facts));
  const accounts = Object.entries(balances).map(([coin, balance]) => coinAccount(coin, balance));
  server.answers('/api/v1/users/coin_accounts', accounts);
  server.answers('/api/v1/fiat_accounts/me', fiatAccount('0'));
  const moves: { type: string }[] = [];
  // Placeholders until Page renders and puts its own setters here, wrapped in act. The handles
  // returned at the end call through these variables, so they reach the latest setter and not the
  // placeholder.
  let goTo = (_: string) => {};
  let verify = (_: number) => {};
  const Page = () => {
    const [ref, setRef] = useState('TEA7');
    goTo = next => act(() => setRef(next));
    const [level, setLevel] = useState(0);
    const isLoggedIn = useIsLoggedIn();
    verify = next => act(() => setLevel(next));
    // Proving who one is happens on another page.
    if (level > 0) return <PendingChargeResumingDialog currentLevel={level} />;
    // The payment page is mounted only once somebody is logged in, which happens after the first
    // render, when setCurrentUser is dispatched below.
    return isLoggedIn && <PaymentPage match={{ params: { ref } }} location={{} as never} />;
  };
  const { store } = renderApp(<Page />, sessionFeature, socketFeature, coinDepositFeature, ...(features ?? []), {
    slices: [locationSlice],
    routines: {
      // Collects where the page wants to go. The pages it would lead to aren't rendered here, so
      // the payload is what a test can compare.
      *noteMoves() {
        yield* takeEvery(stateGo, ({ payload }) => void moves.push(payload));
      },
    },
  });
  act(() => void store.dispatch(setCurrentUser(me)));
  const hear = (news: Partial<MerchantCharge>) => {
    // The payer's id and the charge's ref make up the channel. The full event name joins it with
    // the event: `socket:3:merchant_charge_TEA7:updated`.
    const channel = '3:merchant_charge_TEA7';
    // News is a whole charge: the example, then the facts given to open(), then the news on top.
    // What an earlier hear() changed is not carried over, so it has to be named again if it should
    // last.
    const data = { channel, event: 'updated', merchant_charge: charge({ ...facts, ...news }) };
    act(() => void store.dispatch(socketMessageReceived({ eventFullName: `socket:${channel}:updated`, data })));
  };
  return { store, hear, moves, goTo: (ref: string) => goTo(ref), verify: (level: number) => verify(level) };
}

/**
 * Leaves out the loads. Comparing this list with an expected array also checks its length, so a
 * command sent twice would fail the test.
 */
const commands = () => server.requests.filter(({ method }) => method === 'POST');
const button = (name: string | RegExp) => screen.getByRole('button', { name });
/**
 * Waits until the button is enabled, because the charge and the balance have to be loaded first.
 * It finds the button by its name and so fits only a price of 25 USDT.
 */
async function payFromWallet() {
  await waitFor(() => expect(button('Pay 25 USDT')).toBeEnabled());
  fireEvent.press(button('Pay 25 USDT'));
  fireEvent.press(screen.getByTestId('dialog-confirm'));
}

test('somebody pays from the wallet with two presses, sees it arrive and is taken back to the shop', async () => {
  const back = { cancelled_or_completed_redirect_url: 'https://tea.example/thanks' };
  server.answers(`${path}/pay`, charge({ ...back, status: 'pre_processing', payment_method: 'vantorix_coin_wallet' }), {
    method: 'POST',
  });
  const { hear } = open(back);
  await payFromWallet();
  expect(await screen.findByText('Your payment is on its way')).toBeOnTheScreen();
  expect(commands().map(({ body }) => body)).toMatchObject([
    { payment_method: 'vantorix_coin_wallet', payment_coin_currency: 'usdt' },
  ]);

  // An answer from before the payment comes late: nobody is asked to pay again.
  hear({ status: 'pending' });
  expect(screen.queryByText('Pay 25 USDT')).toBeNull();

  hear({ status: 'completed', payment_method: 'vantorix_coin_wallet' });
  // The seconds depend on how long the test has taken so far, so the pattern takes any number.
  expect(button(/^Go to Tea house \(\d+s\)$/)).toBeOnTheScreen();
  fireEvent.press(button('Stay here'));
  expect(openURL).not.toHaveBeenCalled();
  // The name without seconds is that of the plain button, which takes the place of the countdown
  // once the payer stays.
  fireEvent.press(button('Go to Tea house'));
  expect(openURL).toHaveBeenCalledWith('https://tea.example/thanks', '_self');
});

test('a payment can win something: nobody is taken away from it', async () => {
  const facts = {
    status: 'processing',
    payment_method: 'vantorix_coin_wallet',
    cancelled_or_completed_redirect_url: 'https://tea.example',
  } as const;
  const { hear, store } = open(facts);
  await screen.findByText('Your payment is on its way');
  hear({ status: 'completed' });
  // The gift comes on a channel of its own, after the charge has completed and with no ref of the
  // charge in it.
  const channel = '3:lucky_merchant_charge';
  const gift = { gift_type: 'coin_gift', amount: '1', currency: 'usdt', campaign_end_date: '2027-03-01' };
  const data = { channel, event: 'push', ...gift };
  act(() => void store.dispatch(socketMessageReceived({ eventFullName: `socket:${channel}:push`, data })));
  expect(await screen.findByText('Congratulations')).toBeOnTheScreen();
  expect(screen.getByText('1.00 USDT')).toBeOnTheScreen();
  fireEvent.press(screen.getByTestId('dialog-confirm'));
  expect(screen.queryByText('Congratulations')).toBeNull();
  // An exact name, so this is the plain button: a countdown would have its seconds in the title.
  expect(button('Go to Tea house')).toBeOnTheScreen();
});

test('a charge that was over before shows no countdown, and no address that is none of the web is opened', async () => {
  open({ status: 'completed', cancelled_or_completed_redirect_url: 'javascript:alert(1)' });
  expect(await screen.findByText('Paid')).toBeOnTheScreen();
  // The countdown and the plain button share this testID, so one look rules out both.
  expect(screen.queryByTestId('btn-merchant-redirect')).toBeNull();
});

test('who is second at a till reads so where they could pay before, and has nothing left to press', async () => {
  open();
  await waitFor(() => expect(button('Pay 25 USDT')).toBeEnabled());
  const words = 'Somebody else is paying this. Ask the shop for a new code.';
  // Refused only now, because the payer must first have seen a charge they could pay. The load is
  // refused along with the command, so no answer can bring the pay button back.
  server.refuses(`${path}/pay`, words, { method: 'POST' });
  server.refuses(path, words);
  await payFromWallet();
  expect(await screen.findByText(words)).toBeOnTheScreen();
  expect(screen.queryByText('Pay 25 USDT')).toBeNull();
});

test('nobody pays at a price that is over and could not be asked for anew', async () => {
  const rate = { equivalent_coin_amounts_recalculation_remaining_seconds: 2 };
  // Without USDT the page proposes BTC. That makes the payment a swap, and only a swap from the
  // wallet is held up by an ended rate.
  open(rate, { usdt: '0', btc: '1' });
  await waitFor(() => expect(button('Pay 0.0005 BTC')).toBeEnabled());
  // Set while the two seconds of the rate still run, so the load that its end asks for is the one
  // that fails.
  server.refuses(path, 'Come back later.', { status: 503 });
  expect(await screen.findByText('Come back later.')).toBeOnTheScreen();
  expect(button('Pay 0.0005 BTC')).toBeDisabled();
  // 'Try again' sends the same request as the ended timer did. Its answer brings the new price,
  // and with it the button is enabled again.
  server.answers(path, charge({ equivalent_coin_amounts: { usdt: '25', btc: '0.0006' } }));
  fireEvent.press(button('Try again'));
  await waitFor(() => expect(button('Pay 0.0006 BTC')).toBeEnabled());
});

test('while a new rate is on its way nothing can be confirmed, and the payer is asked anew about what it costs then', async () => {
  const rate = { equivalent_coin_amounts_recalculation_remaining_seconds: 2 };
  open(rate, { usdt: '0', btc: '1' });
  await waitFor(() => expect(button('Pay 0.0005 BTC')).toBeEnabled());
  // The delay of a second makes the time between two rates long enough to look at: the old one is
  // over and the new one isn't there yet.
  server.answers(path, charge({ equivalent_coin_amounts: { usdt: '25', btc: '0.0006' } }), { delay: 1000 });
  fireEvent.press(button('Pay 0.0005 BTC'));
  expect(screen.getByTestId('dialog-confirm')).toBeOnTheScreen();
  // The dialog goes only when the two seconds of the rate are up, so the wait is given five.
  await waitFor(() => expect(screen.queryByTestId('dialog-confirm')).toBeNull(), { timeout: 5000 });
  expect(screen.getByTestId('btn-merchant-pay')).toBeDisabled();

  expect(await screen.findByText(/Nothing was taken. You now pay 0.0006 BTC/)).toBeOnTheScreen();
  expect(screen.queryByTestId('dialog-confirm')).toBeNull();
  server.answers(`${path}/pay`, charge({ status: 'pre_processing' }), { method: 'POST' });
  fireEvent.press(button('Pay 0.0006 BTC'));
  fireEvent.press(screen.getByTestId('dialog-confirm'));
  // Just one command went out, with the amount confirmed last. The question about 0.0005 was
  // withdrawn without sending anything.
  await waitFor(() => expect(commands()).toMatchObject([{ body: { payment_coin_amount: '0.0006' } }]));
});

test('without enough in the wallet buying is proposed, and the wallet says what is missing', async () => {
  // The wallet is 0.01 USDT short and holds no BTC, so neither coin covers the price and another
  // way is proposed. 'Continue' is the button's title for ways other than the wallet.
  open({}, { usdt: '24.99', btc: '0' });
  await screen.findByText('How do you want to pay?');
  await waitFor(() => expect(button('Continue')).toBeEnabled());
  fireEvent.press(screen.getByText('Vantorix wallet'));
  expect(screen.getByText("You don't have enough Tether available.")).toBeOnTheScreen();
  expect(button('Pay 25 USDT')).toBeDisabled();
});

test('who has to verify first is led there, and is not asked again for another charge', async () => {
  // The payer is at level 1, so a refusal that requires level 2 opens the dialog about verifying.
  server.answers(`${path}/pay`, { message: 'No', required_level: 2 }, { method: 'POST', status: 422 });
  server.answers('/api/v1/payer/merchant_charges/TEA8', charge({ ref: 'TEA8' }));
  const { moves, goTo } = open();
  await payFromWallet();
  expect(await screen.findByText('Verify your account first')).toBeOnTheScreen();
  fireEvent.press(screen.getByTestId('dialog-confirm'));
  expect(moves).toEqual([{ type: 'root.kyc' }]);

  goTo('TEA8');
  // Checked at once, before TEA8 has been loaded: the choice made for TEA7 must not stand under
  // the new ref, or somebody could pay the wrong charge.
  expect(screen.queryByText('How do you want to pay?')).toBeNull();
  expect(await screen.findByText('How do you want to pay?')).toBeOnTheScreen();
  // The store may still hold the refusal, but RefusalDialogs shows it only for the charge whose
  // ref it carries.
  expect(screen.queryByText('Verify your account first')).toBeNull();
});

test.each([
  ['awaiting_review', "We're checking your documents"],
  ['permanently_rejected', /^We can't take new documents from you/],
])('who can send no documents now is not asked for them, but reads why: %s', async (doc_status, words) => {
  server.answers(`${path}/pay`, { message: 'No', required_level: 2 }, { method: 'POST', status: 422 });
  const { store, moves } = open();
  // Set before the payment, so the status is known when the refusal comes. Documents in review at
  // level 1 count as all that level 2 takes, and a permanent rejection leaves nothing to send;
  // both lead to the dialog that explains instead of the one that asks.
  act(() => void store.dispatch(setCurrentUser({ ...me, doc_status })));
  await payFromWallet();
  expect(await screen.findByText(words)).toBeOnTheScreen();
  expect(screen.queryByText('Verify your account first')).toBeNull();
  fireEvent.press(screen.getByTestId('dialog-confirm'));
  // Confirming this dialog only closes it; it doesn't lead to verification.
  expect(moves).toEqual([]);
});

test.each(['pending', 'cancelled'] as const)(
  'who has verified meanwhile goes on with a %s payment or not',
  async status => {
    server.answers(`${path}/pay`, { message: 'No', required_level: 2 }, { method: 'POST', status: 422 });
    const { moves, verify } = open();
    await payFromWallet();
    await screen.findByText('Verify your account first');
    // The charge changes while the payer is away, so the offer to go on has to follow this answer
    // and not the charge that was refused.
    server.answers(path, charge({ status }));
    // Level 1 is still below the required 2, so nothing is offered yet. The next step reaches it.
    verify(1);
    expect(screen.queryByText('Finish your payment')).toBeNull();
    verify(2);
    if (status === 'cancelled') {
      // Something that must not appear can't be waited for, so the test allows 100 ms for an
      // answer to come in before it looks.
      await act(() => new Promise(resolve => setTimeout(resolve, 100)));
      return expect(screen.queryByText('Finish your payment')).toBeNull();
    }
    expect(await screen.findByText("Payment TEA7 isn't finished yet. Pick up where you left off.")).toBeOnTheScreen();
    fireEvent.press(button('Continue'));
    expect(moves).toEqual([{ type: 'root.merchantPaymentPay', payload: { ref: 'TEA7' } }]);
    // The offer was taken already, and a further level must not bring it back.
    verify(3);
    expect(screen.queryByText('Finish your payment')).toBeNull();
  },
);

test('a refused payment is still known after the app was closed, and its figures are not', async () => {
  const openAgain = async () => {
    // Each call builds a store of its own and restores what an earlier one has saved, which is
    // what a new start of the app amounts to.
    const { appStore, rehydrateStore } = createAppStore({ features: [merchantPaymentFeature], report: console.error });
    await rehydrateStore();
    return appStore;
  };
  const before = await openAgain();
  before.dispatch(loadMerchantPaymentSuccess({ data: charge() }));
  before.dispatch(payMerchantPaymentFail({ data: { ref: 'TEA7', required_level: 2 } }));
  // Saving has to be finished before the next store reads, or the refusal could be absent for
  // reasons of timing alone.
  await before.flush();
  // The refusal is kept for those who return from verifying. The charge comes back as null, so a
  // price or status from before the restart isn't shown as current.
  expect(merchantPaymentDetails.select((await openAgain()).getState())).toMatchObject({
    merchantPaymentFailResponse: { ref: 'TEA7', required_level: 2 },
    merchantPayment: null,
  });
});

// Measured against 25 USDT: 15 leaves 10 to pay, 30 is 5 too much, and 25 on a cancelled charge is
// enough but came too late.
test.each([
  [
    { status: 'pending', received_coin_amount: '15' },
    '15 USDT has arrived and is in your wallet. This payment still needs 10 USDT.',
  ],
  [{ status: 'completed', received_coin_amount: '30' }, '5 USDT more than needed has arrived.'],
  [
    { status: 'cancelled', received_coin_amount: '25' },
    'The payment was closed before the full amount arrived. The 25 USDT that came went to your wallet.',
  ],
] as const)('a deposit that does not fit is told: %p', async (facts, text) => {
  const addresses = { deposit_addresses: { usdt_tron: 'TXYZ123456789' } };
  open({ payment_method: 'deposit_coin', payment_coin_currency: 'usdt', ...addresses, ...facts });
  // Dots are escaped to match only themselves. The pattern is tied to the start alone, so more
  // text may follow the sentence.
  expect(await screen.findByText(new RegExp(`^${text.replaceAll('.', '\\.')}`))).toBeOnTheScreen();
});

// Only the second row meets both conditions: the shop takes the wallet, and 25 covers the price.
// The first fails on the method and the third is 10 short, yet the button to the wallet shows in
// all three.
test.each([
  ['deposit_coin', '25', 0],
  ['vantorix_coin_wallet', '25', 1],
  ['vantorix_coin_wallet', '15', 0],
] as const)(
  'coins that came too late are only offered for a new payment where the shop takes them and they are enough: %s, %s',
  async (way, received_coin_amount, times) => {
    open({ status: 'cancelled', received_coin_amount, preferred_payment_options: [way] });
    expect(await screen.findByRole('button', { name: 'Open your wallet' })).toBeOnTheScreen();
    expect(screen.queryAllByText(/^Do you still want to pay/)).toHaveLength(times);
  },
);

test('beside the amount to send stands what is on its way, not what has arrived and is left out of it', async () => {
  const [now, coin_address] = [Math.ceil(Date.now() / 1000) + 9, 'TXYZ123456789'];
  const came = { coin_currency: 'usdt', coin_address, created_at_timestamp: now };
  const coin_deposits = [
    { ...came, id: 2, coin_amount: '4', status: 'pending' },
    { ...came, id: 1, coin_amount: '12.5', status: 'processed' },
  ];
  server.answers('/api/v1/coin_deposits', { coin_deposits, meta: {} });
  const deposit = { payment_method: 'deposit_coin', payment_coin_currency: 'usdt' } as const;
  open({ ...deposit, deposit_addresses: { usdt_tron: coin_address }, received_coin_amount: '12.5' });
  expect(await screen.findByText(/^4 USDT is on its way/)).toBeOnTheScreen();
  // Looks inside the amount block only, because the note on what has arrived belongs elsewhere on
  // the page and would be found there.
  const amount = within(screen.getByTestId('deposit-amount'));
  expect(amount.queryByText(/has arrived/)).toBeNull();
  // Of 25, 12.5 has arrived and 4 is pending: 25 - 12.5 - 4 = 8.5 is left to send.
  expect(amount.getByText('8.5 USDT')).toBeOnTheScreen();
});

test('nobody is asked for coins again that are all on their way', async () => {
  const [now, coin_address] = [Math.ceil(Date.now() / 1000), 'TXYZ123456789'];
  const sent = { coin_currency: 'usdt', coin_address, created_at_timestamp: now, status: 'pending' };
  const coin_deposits = [
    { ...sent, id: 2, coin_amount: '15' },
    { ...sent, id: 1, coin_amount: '10' },
  ];
  server.answers('/api/v1/coin_deposits', { coin_deposits, meta: {} });
  open({ payment_method: 'deposit_coin', payment_coin_currency: 'usdt', deposit_addresses: { usdt: coin_address } });
  expect(await screen.findByText(/^15 USDT is on its way/)).toBeOnTheScreen();
  // The pending 15 and 10 add up to the full 25, so nothing is lacking and the amount to send
  // disappears, although nothing has been received yet.
  expect(screen.queryByText('Send exactly')).toBeNull();
});

test('who goes back while coins are on their way learns first that those will not pay', async () => {
  const news = charge({ payment_method: 'deposit_coin' });
  open(news);
  // This answer leaves the received amount at '0', the same as when the payer pressed.
  // DepositCoinStep takes that equality to mean that coins are still coming, and so going back
  // raises the question.
  server.answers(`${path}/confirm_coin_deposited`, news, { method: 'POST' });
  server.answers(`${path}/reset_payment_method`, charge(), { method: 'POST' });
  fireEvent.press(await screen.findByRole('button', { name: 'I have sent the coins' }));
  fireEvent.press(button('Back'));
  expect(screen.getByText(/won't pay Tea house any more/)).toBeOnTheScreen();
  fireEvent.press(button('Keep waiting'));
  // 'Keep waiting' sends nothing: the confirmation is the only command so far. The reset follows
  // only after 'Pay another way'.
  await waitFor(() => expect(commands().map(({ path }) => path)).toEqual([`${path}/confirm_coin_deposited`]));
  fireEvent.press(button('Back'));
  fireEvent.press(button('Pay another way'));
  expect(await screen.findByText('How do you want to pay?')).toBeOnTheScreen();
});

test('once what was on its way has arrived, nobody is asked about it', async () => {
  const [news, arrived] = ['0', '10'].map(received_coin_amount =>
    charge({ payment_method: 'deposit_coin', received_coin_amount }),
  );
  open(news);
  // The answer raises the received amount from 0 to 10. It no longer equals what was noted at the
  // press, so 'Back' resets the method without a question.
  server.answers(`${path}/confirm_coin_deposited`, arrived, { method: 'POST' });
  server.answers(`${path}/reset_payment_method`, charge(), { method: 'POST' });
  fireEvent.press(await screen.findByRole('button', { name: 'I have sent the coins' }));
  await screen.findByText(/has arrived and is in your wallet/);
  fireEvent.press(button('Back'));
  expect(await screen.findByText('How do you want to pay?')).toBeOnTheScreen();
});

test('only once we have looked does somebody read that their coins have not arrived', async () => {
  const news = charge({ payment_method: 'deposit_coin' });
  open(news);
  await screen.findByRole('button', { name: 'I have sent the coins' });
  // Comes after the page has loaded under real timers. From here the seconds of each check are
  // skipped instead of waited for.
  jest.useFakeTimers();
  try {
    const check = async (name: string) => {
      fireEvent.press(button(name));
      // Eleven seconds outlast the ten that a check runs, so the button can be pressed again
      // afterwards.
      await act(() => jest.advanceTimersByTimeAsync(11_000));
    };
    // A failed request brings no newer charge, so known_at stays as it was and DepositCheck claims
    // nothing about the coins. The second check gets an answer with the same received amount, and
    // only that counts as having found nothing.
    server.refuses(`${path}/confirm_coin_deposited`, 'Come back later.', { method: 'POST', status: 503 });
    await check('I have sent the coins');
    expect(button('Check again')).toBeEnabled();
    expect(screen.queryByText(/^No new deposit/)).toBeNull();
    server.answers(`${path}/confirm_coin_deposited`, news, { method: 'POST' });
    await check('Check again');
    expect(screen.getByText(/^No new deposit/)).toBeOnTheScreen();
  } finally {
    // Put back even if an expectation above fails, so that the tests after this one don't run on
    // fake timers.
    jest.useRealTimers();
  }
});

test('what was paid with another coin is told as it was taken, whatever the coin costs by now', async () => {
  const paid = { payment_method: 'vantorix_coin_wallet', payment_coin_currency: 'btc', coin_sent: '0.00048' } as const;
  open({ status: 'completed', ...paid });
  // The example's price in Bitcoin is 0.0005, so this text can only come from coin_sent.
  expect(await screen.findByText('0.00048 BTC')).toBeOnTheScreen();
});

test('whose time runs out while coins are on their way reads where those go, and is not taken away from it', async () => {
  const back = { cancelled_or_completed_redirect_url: 'https://tea.example' };
  const { hear } = open({ payment_method: 'deposit_coin', ...back });
  await screen.findByRole('button', { name: 'I have sent the coins' });
  // Cancelled with nothing received, so coins may still be under way. The way back is then the
  // plain button, without a countdown that would cut the reading short.
  hear({ status: 'cancelled' });
  expect(
    screen.getByText("Coins that still arrive go to your wallet and won't pay Tea house any more."),
  ).toBeOnTheScreen();
  expect(button('Go to Tea house')).toBeOnTheScreen();
  // The full 25 has come in, so there is nothing more to expect and the sentence has to go.
  hear({ status: 'cancelled', received_coin_amount: '25' });
  expect(screen.queryByText(/^Coins that still arrive/)).toBeNull();
});

test('a trade that brings the coin outlasts the time to pay: only before it and after it that time is told', async () => {
  // Gives only the role and the status of the trade, hence the cast to the full type.
  const trade_with_role = (status: string) =>
    ({ role: 'buyer', trade: { status } }) as MerchantCharge['trade_with_role'];
  const { hear } = open({ payment_method: 'vantorix_coin_wallet', trade_with_role: trade_with_role('awaiting') });
  expect(await screen.findByText('Time left to pay')).toBeOnTheScreen();
  // With the trade paid, the coin may come after the time to pay, so that time is no longer told.
  // A cancelled trade brings no coin, and the time counts again.
  hear({ trade_with_role: trade_with_role('paid') });
  expect(screen.queryByText('Time left to pay')).toBeNull();
  hear({ trade_with_role: trade_with_role('cancelled') });
  expect(screen.getByText('Time left to pay')).toBeOnTheScreen();
});

test('of a cancelled payment nothing is said to be paid or received', async () => {
  // An outside address together with 'buy_coin' is what makes outsideTransfer return its figures.
  const address = { coin_address: 'TQ5pV1nB8k', coin_layer: 'tron', coin_withdrawal_fee: '1' };
  const { hear } = open({ status: 'processing', payment_method: 'buy_coin', ...address });
  expect(await screen.findByText('Recipient gets')).toBeOnTheScreen();
  hear({ status: 'cancelled' });
  expect(screen.queryByText('Recipient gets')).toBeNull();
  // The method and the coin are both known here, and still they must not be told as something that
  // was paid.
  hear({ status: 'cancelled', payment_method: 'deposit_coin', payment_coin_currency: 'btc' });
  expect(screen.queryByText('Paid with')).toBeNull();
});

test('nobody is told to send a coin that cannot be deposited', async () => {
  open({ payment_method: 'deposit_coin', payment_coin_currency: 'btc', deposit_addresses: { btc: 'bc1qexample' } });
  // A plain list under `deposit` closes the coin altogether. The charge does have an address, so
  // it is the restriction alone that keeps the amount away.
  setEnvConfig({ serverEnv: { coin_restrictions: { deposit: ['btc'], withdrawal: [] } } });
  expect(await screen.findByText(/^BTC can't be deposited right now/)).toBeOnTheScreen();
  expect(screen.queryByText('Send exactly')).toBeNull();
});

test('where one network closes, nobody reads that the coin comes by none', async () => {
  const { hear } = open({ payment_method: 'deposit_coin', payment_coin_currency: 'usdt' });
  expect(await screen.findByText('Send exactly')).toBeOnTheScreen();
  // The first network is open when the page is drawn and so becomes the selected one. The check
  // below makes sure that there are others, since the case needs one that stays open.
  const [first = '', ...others] = COIN_CURRENCY_CONFIG.coin_to_layers?.usdt ?? [];
  expect(others).not.toHaveLength(0);
  // Here `deposit` maps a network to its coins, so USDT is closed on the first one only.
  setEnvConfig({ serverEnv: { coin_restrictions: { deposit: { [first]: ['usdt'] }, withdrawal: [] } } });
  // The news makes the page draw again, now under the new restriction. The notice names the closed
  // network, not USDT as a whole.
  hear({ received_coin_amount: '1' });
  expect(screen.getByText(new RegExp(`^USDT \\(${first.toUpperCase()}\\) can't be deposited`))).toBeOnTheScreen();
});

test('nobody is asked to send less than a deposit has to be', async () => {
  const inTron = { payment_method: 'deposit_coin', payment_coin_currency: 'usdt' } as const;
  open({ ...inTron, received_coin_amount: '24.6' });
  // Set before the charge has arrived, so the page reads it when it first draws the amount. What
  // is left, 25 - 24.6 = 0.4, is below the minimum of 1 and is raised to it.
  COIN_CURRENCY_CONFIG.min_deposits = { usdt: 1, usdt_tron: 1 };
  const amount = within(await screen.findByTestId('deposit-amount'));
  expect(amount.queryByText('0.4 USDT')).toBeNull();
  // The text may stand there more than once, so the first match is enough.
  expect(amount.getAllByText('1 USDT')[0]).toBeOnTheScreen();
});

test('who sent too much reads it in peace: nobody takes them back to the shop', async () => {
  const deposit = {
    payment_method: 'deposit_coin',
    cancelled_or_completed_redirect_url: 'https://tea.example',
  } as const;
  const { hear } = open(deposit);
  await screen.findByRole('button', { name: 'I have sent the coins' });
  // 30 received for a price of 25 is 5 too much.
  hear({ status: 'completed', received_coin_amount: '30' });
  expect(await screen.findByText(/^5 USDT more than needed has arrived/)).toBeOnTheScreen();
  // The exact name rules out the countdown, which adds its seconds to the same words.
  expect(button('Go to Tea house')).toBeOnTheScreen();
});

test('a deposit in another coin says how much and at which rate; part of it leaves the rest to be sent', async () => {
  const inBitcoin = {
    payment_method: 'deposit_coin',
    payment_coin_currency: 'btc',
    equivalent_coin_amounts_recalculation_remaining_seconds: 42,
    deposit_addresses: { btc: 'bc1qexample' },
  } as const;
  open(inBitcoin);
  expect(await screen.findByText('0.0005 BTC')).toBeOnTheScreen();
  // The rate follows from the two amounts of the charge: 25 / 0.0005 = 50,000.
  expect(screen.getByText(/1 BTC = 50,000 USDT/)).toBeOnTheScreen();

  const news = charge({ ...inBitcoin, received_coin_amount: '0.0002' });
  server.answers(`${path}/confirm_coin_deposited`, news, { method: 'POST' });
  fireEvent.press(button('I have sent the coins'));
  expect(screen.getByText(/^Checking \(\d+s\)$/)).toBeOnTheScreen();
  // Of 0.0005, 0.0002 has arrived, which leaves 0.0003. The answer changes the charge itself, so
  // the new amount doesn't have to wait for the ten seconds of the check.
  expect(await screen.findByText('0.0003 BTC')).toBeOnTheScreen();
});
