/*
 * Follows somebody from pressing an offer to an opened trade, or to what stands in between: a
 * deposit, documents, or a warning about the price. The page is rendered against a fake server
 * with a real store, and returned to the test once offers are listed. Navigation is caught as
 * actions and gathered in a list, so comparing that list also shows a move made twice. Server
 * answers have to be in place before the press that asks for them. The last test needs no page and
 * calls the message function directly.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { takeEvery } from 'typed-redux-saga';
import { locationSlice } from '@/core/location';
import { stateGo } from '@/core/location/actions';
import { handleAdsRatesUpdate, handleExchangeRateUpdate } from '@/core/market';
import { useCurrentUser } from '@/core/session';
import { setCurrentUser } from '@/core/session/actions';
import { sessionFeature } from '@/core/session/feature';
import { setToaster } from '@/core/toast';
import { loadWords } from '@/i18n';
import { offerPages } from '@/navigation';
import { renderApp } from '@/testing/renderApp';
import { server } from '@/testing/server';
import { fiatAccount, openWalletMarket } from '@/testing/wallet';
import { QuickTradeContextProvider, useKycRequired } from '../../offers';
import { quickTradeFeature } from '../../offers/best-offers';
import { findTargetOffers } from '../../offers/best-offers/actions';
import { offer } from '../../offers/example';
import { offerPriceFeature } from '../../offers/offer-price';
import { offersListFeature } from '../../offers/offers-list';
import { selectPreparedTrade } from '../../offers/prepared-trade';
import type { OfferRecord } from '../../offers/records';
import { FiatDepositQuickTradeLoader } from '.';
import { confirmationMessage } from './confirmationMessage';
import { quickTradeScreenFeatures } from './feature';
import { QuickTradeContainer } from './QuickTradeContainer';
import type { QuickTradeProps } from './records';

interface Case {
  /**
   * Laid over the example offer, with ids counted from 1 and a price of 1,000,000,000 unless a
   * test gives another.
   */
  offers: Partial<OfferRecord>[];
  props?: Partial<QuickTradeProps>;
  user?: object;
  /**
   * The dong in the wallet. Without it there are none, so an offer paid from the wallet falls
   * short.
   */
  balance?: string;
  isKycRequired?: boolean;
  /** The page has brought nothing of what a trade needs. */
  isBare?: boolean;
  /**
   * Spread last over the market's settings: a key named here replaces the whole value, not parts
   * of it.
   */
  settings?: object;
}

/** Somebody wants to buy bitcoin for 5,000,000 dong; one costs 1,000,000,000. */
async function open({ offers, props, user, balance = '0', isKycRequired = false, isBare = false, settings }: Case) {
  // A bare page starts without the words and without the screen's features, so the test fails if
  // the loader doesn't bring them.
  if (!isBare) await loadWords('p2pTrading');
  offerPages({ 'root.tradeCreate': async () => ({ default: () => null }) });
  openWalletMarket({
    trading_fee: 0,
    escrow_acceptable_over_under_pricing_pertentage: 10,
    fiat_deposit_limits: { vnd: { min: 50000, max: 500000000 } },
    ...settings,
  });
  server.answers('/api/v1/fiat_accounts/me', fiatAccount(balance));
  // The facts come last, so a test can also clear the fixed price with null.
  const found = offers.map((facts, at) => offer({ id: at + 1, fixed_coin_price: '1000000000', ...facts }));
  server.answers('/api/v1/offers/best', { offers: found });
  const moves: { type: string }[] = [];
  const Screen = isBare ? FiatDepositQuickTradeLoader : QuickTradeContainer;
  const Page = () => {
    useKycRequired(isKycRequired);
    // Nothing is rendered until a user is set, which happens below, after the store exists.
    return useCurrentUser() && <Screen type="buy" mode="btc" fiatAmount="5000000" amountCurrency="VND" {...props} />;
  };
  const { store } = renderApp(
    <QuickTradeContextProvider>
      <Page />
    </QuickTradeContextProvider>,
    sessionFeature,
    offerPriceFeature,
    offersListFeature,
    quickTradeFeature,
    ...(isBare ? [] : quickTradeScreenFeatures),
    {
      slices: [locationSlice],
      routines: {
        // Notes where each move leads, in the order in which the actions are dispatched.
        *noteMoves() {
          yield* takeEvery(stateGo, ({ payload }) => void moves.push(payload));
        },
      },
    },
  );
  const linh = { id: 3, username: 'linh', level: 2, p2p_v2_enabled: true, policy_agreed: true, ...user };
  act(() => void store.dispatch(setCurrentUser(linh)));
  // Who buys looks for people who sell, hence the opposite type to the screen's.
  act(() => void store.dispatch(findTargetOffers({ offerType: 'sell', coinCurrency: 'btc', amount: '5000000' })));
  await screen.findAllByTestId('best-offers-list-item', {}, { timeout: 15_000 });
  // The empty answer is set before the new search is dispatched, since the search is what asks for
  // it.
  const findNothing = (paymentMethods: string[]) => {
    server.answers('/api/v1/offers/best', { offers: [] });
    const amount = { amount: '5000000', currency: 'VND' };
    const wanted = { offerType: 'sell', coinCurrency: 'btc', ...amount, paymentMethods } as const;
    act(() => void store.dispatch(findTargetOffers(wanted)));
  };
  // The trade is read from the store when the function is called, so call it after the
  // confirmation.
  return { moves, findNothing, trade: () => selectPreparedTrade(store.getState()) };
}

/**
 * The short wait inside act lets the answers and renders that follow a press settle before the
 * test looks at the sheet.
 */
const take = async (at = 0) => {
  fireEvent.press(screen.getAllByTestId('best-offers-list-item-btn')[at] as never);
  await act(() => new Promise(resolve => setTimeout(resolve, 20)));
};
/**
 * Looked up anew at each call, because the button is rendered again as the sheet changes; it
 * throws when no sheet is open.
 */
const yes = () => screen.getByTestId('dialog-confirm');

test('the market alone can open no trade: what that needs comes with the offers for an amount', async () => {
  const { moves } = await open({ offers: [{}], isBare: true });
  await take();
  fireEvent.press(yes());
  await waitFor(() => expect(moves).toEqual([{ type: 'root.tradeCreate' }]));
}, 20_000);

test('who has chosen how to pay does not read that nobody takes the amount at all', async () => {
  const { findNothing } = await open({ offers: [{}] });
  // The same empty result is worded by what was searched: with all ways to pay, nobody takes the
  // amount; with one chosen, another way may still help.
  findNothing(['all']);
  expect(await screen.findByText(/^No offers for 5,000,000 VND right now/, {}, { timeout: 15_000 })).toBeOnTheScreen();
  findNothing(['fiat_wallet']);
  expect(await screen.findByText(/5,000,000 VND right now. Try another amount or payment method/)).toBeOnTheScreen();
}, 20_000);

test('the price may move while somebody reads: what is shown last is what is traded, once', async () => {
  // The price follows a reference rate here: 5,000,000 dong for 0.005 BTC is 1,000,000,000 a coin,
  // or 50,000 times 20,000.
  const { moves, trade } = await open({
    offers: [{ fixed_coin_price: null, price: '20000', reference_exchange: 'binance_BTCUSD' }],
    user: { policy_agreed: false },
  });
  await take();
  expect(screen.getByText('Buy 0.005 BTC from minhanh for 5,000,000 VND?')).toBeOnTheScreen();
  // The terms are not agreed to yet, and the button waits for the tick.
  expect(yes()).toBeDisabled();
  fireEvent.press(screen.getByTestId('checkbox-agree-terms'));

  // The coin now costs 62,500 times 20,000, which is 1,250,000,000, so 5,000,000 dong buy 0.004.
  act(() => handleExchangeRateUpdate({ exchange_rates: { binance_BTCUSD: '62500' } }));
  expect(await screen.findByText('Buy 0.004 BTC from minhanh for 5,000,000 VND?')).toBeOnTheScreen();
  // Kept in a variable so that both presses hit the same button; a second lookup could fail once
  // the sheet has closed. Sharing one act leaves no settled render between them.
  const button = yes();
  act(() => {
    fireEvent.press(button);
    fireEvent.press(button);
  });
  await waitFor(() => expect(moves).toEqual([{ type: 'root.tradeCreate' }]));
  expect(trade()).toEqual({ coin_amount: '0.004', fiat_amount: '5000000', price: 1_250_000_000 });
});

// The edge of the comparison: a balance equal to the amount is enough, and a single dong less
// leads to the deposit.
test.each([
  ['5000000', 'root.tradeCreate'],
  ['4999999', undefined],
])('with %s dong in the wallet, an offer paid from there leads to %s', async (balance, page) => {
  const { moves } = await open({ offers: [{ payment_method: 'fiat_wallet' }], balance });
  await take();
  fireEvent.press(yes());
  // A fixed wait, because one case expects no move: waitFor would be content with the empty list
  // at once, before a wrong move could arrive.
  await act(() => new Promise(resolve => setTimeout(resolve, 20)));
  expect(moves.map(({ type }) => type)).toEqual(page ? [page] : []);
  // Of the whole amount, not of what is missing.
  expect(screen.queryByText('Deposit 5,000,000 VND') !== null).toBe(!page);
});

test.each([true, false])(
  'while money can not be deposited nobody is told to do so, on a sheet: %s',
  async p2p_v2_enabled => {
    const settings = { fiat_restrictions: { deposit: ['vnd'] } };
    await open({ offers: [{ payment_method: 'fiat_wallet' }], user: { p2p_v2_enabled }, settings });
    await take();
    fireEvent.press(yes());
    expect(await screen.findByText("You don't have enough VND available")).toBeOnTheScreen();
    expect(screen.queryByText(/^Deposit/)).toBeNull();
    // The confirmation must have gone as well, or the reader could say yes again to a trade that
    // can't be paid.
    expect(screen.queryByTestId('dialog-confirm')).toBeNull();
  },
);

test('the deposit carries the trade that waits for it, with what that pays, and its page follows', async () => {
  const props = { tradableType: 'MerchantCharge', tradableRef: 'TEA7' } as const;
  const { moves } = await open({ offers: [{ payment_method: 'fiat_wallet' }], props });
  const bank = { payment_method: 'local_bank', transacting_name: 'ACB', bank_name: 'ACB' };
  server.answers('/api/v2/banking/available_deposit_methods', { deposit_options: [bank] });
  // One answer is for creating the deposit, the next for reading it by the id that was given.
  server.answers('/api/v1/fiat_deposits/', { id: 12, status: 'ready' }, { method: 'POST' });
  server.answers('/api/v1/fiat_deposits/12', { id: 12, status: 'ready' });
  await take();
  fireEvent.press(yes());
  // No press on a bank follows: with a single one to choose from, the deposit is ordered straight
  // away.
  fireEvent.press(await screen.findByText('Deposit 5,000,000 VND'));
  await waitFor(() => expect(moves).toEqual([{ type: 'root.fiatDepositDetails', payload: { id: 12 } }]));
  // Fields not named here may differ, but the list's length must match, so this also proves that
  // just one POST was sent.
  expect(server.requests.filter(({ method }) => method === 'POST').map(({ body }) => body)).toMatchObject([
    {
      currency: 'vnd',
      fiat_amount: 5000000,
      from_bank_name: 'ACB',
      source: 'quick_trade',
      sourceData: {
        source_coin: 'vnd',
        destination_coin: 'btc',
        source_amount: '5000000',
        destination_amount: '0.005',
        tradable_ref: 'TEA7',
      },
    },
  ]);
});

test('who has to show documents first, or has no level yet, is led there', async () => {
  const { moves } = await open({ offers: [{}], isKycRequired: true });
  await take();
  // The check for documents comes before the offer is remembered, so no confirmation opens at all.
  expect(screen.queryByTestId('dialog-confirm')).toBeNull();
  fireEvent.press(await screen.findByText('Verify to reach level 3'));
  expect(moves).toEqual([{ type: 'root.kyc' }]);
});

test('whose identity is known, and whose phone number is missing, is asked for the number alone', async () => {
  const notices: unknown[] = [];
  setToaster({ show: text => void notices.push(text), hide: () => {} });
  // Verified documents let the press through although they are required. The empty wallet then
  // leads to the check of the level, and level 0 is sent to add the number instead of being asked
  // for a deposit.
  const user = { level: 0, doc_status: 'verified' };
  const { moves } = await open({ offers: [{ payment_method: 'fiat_wallet' }], isKycRequired: true, user });
  await take();
  fireEvent.press(yes());
  expect(moves).toEqual([{ type: 'root.kyc' }]);
  expect(notices).toEqual(['Verify your phone number to open this trade.']);
});

test.each([
  ['awaiting_review', /^We're still checking your documents/],
  ['permanently_rejected', /^Your account can't trade right now/],
])('who can hand in nothing now reads why, and is not asked for documents: %s', async (doc_status, words) => {
  await open({ offers: [{}], isKycRequired: true, user: { doc_status } });
  await take();
  expect(await screen.findByText(words)).toBeOnTheScreen();
  expect(screen.queryByText(/^Verify/)).toBeNull();
});

test('an offer far from the market is taken only by somebody who says that they know', async () => {
  // Against a market price of 1,000,000,000 the first offer is level and the second 20% above it,
  // beyond the 10 that the settings accept.
  await open({ offers: [{}, { fixed_coin_price: '1200000000' }] });
  handleAdsRatesUpdate({ vn: { btc_ask: '1000000000' } });
  await take(0);
  expect(yes()).toBeEnabled();
  // The first sheet has to close, so that the next lookup finds the second offer's button.
  fireEvent.press(screen.getByTestId('dialog-cancel'));

  await take(1);
  expect(screen.getByText("You'd pay 20.00% more than the market price.")).toBeOnTheScreen();
  expect(yes()).toBeDisabled();
  fireEvent.press(screen.getByText('I agree to buy at this price'));
  expect(yes()).toBeEnabled();
});

test('who sells for half of the market price is told that it is half', async () => {
  await open({ offers: [{ offer_type: 'buy', fixed_coin_price: '500000000' }], props: { type: 'sell' } });
  // A seller is measured against the bid, where the buyer above was measured against the ask. The
  // share is of the market price: 500,000,000 missing from 1,000,000,000 is 50%.
  handleAdsRatesUpdate({ vn: { btc_bid: '1000000000' } });
  await take();
  expect(screen.getByText("You'd get 50.00% less than the market price.")).toBeOnTheScreen();
});

test.each([
  ['local_bank', 'in your bank account?'],
  ['MoMo', 'through MoMo?'],
])('who takes money out reads where it comes: %s', async (payment_method, where) => {
  await loadWords('p2pTrading');
  openWalletMarket();
  const chosen = offer({ offer_type: 'buy', coin_currency: 'vndk', payment_method });
  const message = confirmationMessage('sell', chosen, { coin_amount: '100000', fiat_amount: '99000' });
  // Only the end of the sentence depends on the way of paying: a bank transfer is described,
  // another method is called by its name.
  expect(message).toContain(`from your wallet to minhanh and get 99,000 VND ${where}`);
});
