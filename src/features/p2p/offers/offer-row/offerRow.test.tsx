/*
 * Checks the rows of offers from the outside: rows are rendered with a store, a user is put into
 * it, and texts, labels and presses are compared. Tables of cases also check the plain functions
 * beneath, such as limitsInMoney and usualTime, without drawing anything. Environment and exchange
 * rates are global, so they are set anew before each test, and some tests then set an environment
 * of their own.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { setEnvConfig } from '@/core/env/globals';
import { EventPool } from '@/core/market';
import { setCurrentUser } from '@/core/session/actions';
import { sessionFeature } from '@/core/session/feature';
import { renderApp } from '@/testing/renderApp';
import { offer } from '../example';
import type { OfferRecord } from '../records';
import { BestOffersListItem, getBankIcon, getPaymentMethodName, OfferPriceWrapper, UsernameBadgeV2Point1 } from '.';
import { FiatWalletInfoView } from './FiatWalletInfo';
import { InReadersMoney } from './InReadersMoney';
import { limitsInMoney } from './limitsInMoney';
import { usualTime } from './usualTime';

/**
 * These flags go into the current user, from whom the generation is read. The v2.1 flag is asked
 * for first, so a user with both flags gets v2.1.
 */
const generations = {
  classic: {},
  v2: { p2p_v2_enabled: true },
  'v2.1': { p2p_v2_enabled: true, p2p_offer_list_v2_1_enabled: true },
};

// The prices expected below follow from these numbers: a rate of 50 and a fee of 1%.
beforeEach(() => {
  setEnvConfig({ serverEnv: { trading_fee: 0.01, currencies: ['VND'] } });
  EventPool.exchangeRates = { binance_BTCUSD: '50' };
});

describe.each(Object.entries(generations))('a row of the %s market', (generation, views) => {
  // Renders first and sets the user afterwards, because the store comes from renderApp. The row
  // may therefore be drawn again in another generation, which is why the tests wait with findBy
  // before they read it.
  const show = (facts: { is_in_blacklist?: boolean } = {}) => {
    const onItemClick = jest.fn();
    const sold = offer({ price: '2', username: 'minhanh', trade_completion_time: 3660 });
    const { store } = renderApp(
      <BestOffersListItem offerId={1} offer={sold} tradeType="buy" coinAmount="3" onItemClick={onItemClick} />,
      sessionFeature,
    );
    act(() => void store.dispatch(setCurrentUser({ id: 3, username: 'linh', ...views, ...facts })));
    return { sold, onItemClick };
  };

  // The price is 2 × 50 and 1% on top, so 101, and three coins cost 303. The time of 3660 seconds
  // is 61 minutes: roughTime turns to hours only from 90 minutes on, while the older rows write
  // hours and minutes.
  test('says what it costs, from whom, how it is paid and how long that takes; a press takes it', async () => {
    const { sold, onItemClick } = show();
    expect(await screen.findByText('minhanh')).toBeOnTheScreen();
    expect(screen.getByTestId('offer-price')).toHaveTextContent(/101/);
    expect(screen.getByText(/Vietcombank/)).toBeOnTheScreen();
    expect(screen.getByTestId('total-amount')).toHaveTextContent(/303.00 VND/);
    expect(screen.getByTestId('completion-time')).toHaveTextContent(
      generation === 'v2.1' ? 'usually 61 min' : /~1h 1m/,
    );

    fireEvent.press(await screen.findByRole('button', { name: 'Buy from minhanh' }));
    // The handler gets numbers, though the amount of coins went in as a string.
    expect(onItemClick).toHaveBeenCalledWith(sold, 303, 3);
  });

  test('is closed to those who may not trade', async () => {
    const { onItemClick } = show({ is_in_blacklist: true });
    expect(await screen.findByRole('button', { name: 'Buy from minhanh' })).toBeDisabled();
    // The button is one way to take an offer and the row around it another, so both have to be
    // closed.
    fireEvent.press(screen.getByTestId('best-offers-list-item'));
    expect(onItemClick).not.toHaveBeenCalled();
  });
});

// VND has no decimals here. Rounded like an amount of money, 1.004 and 0.998 would both read as 1,
// and the difference between the two rates would be gone.
test.each<[Partial<OfferRecord>, string]>([
  [{ offer_type: 'sell', fixed_coin_price: '1.004' }, '1.004 VND → 1 VNDK'],
  [{ offer_type: 'buy', fixed_coin_price: '0.998' }, '1 VNDK → 0.998 VND'],
])('a token has its true rate: %j', (facts, text) => {
  setEnvConfig({
    serverEnv: { currencies: ['VND'], fiat_tokens: ['vndk'] },
    currencyPrecisions: { VND: 0 },
  });
  renderApp(<OfferPriceWrapper offer={offer({ coin_currency: 'vndk', ...facts })} />);
  expect(screen.toJSON()).toHaveTextContent(text);
});

// Both deductions count, one after the other: 2 × 50 is 100, less the fee of 1% is 99, and 100
// coins bring 9,900. Less 1% tax that is 9,801.
test('who sells reads what arrives after the tax', async () => {
  const bought = offer({ offer_type: 'buy', price: '2', tds_deduction_ratio: '0.01' });
  const { store } = renderApp(
    <BestOffersListItem offerId={1} offer={bought} tradeType="sell" coinAmount="100" />,
    sessionFeature,
  );
  act(() => void store.dispatch(setCurrentUser({ id: 3, username: 'linh', ...generations['v2.1'] })));
  expect(await screen.findByTestId('total-amount')).toHaveTextContent(/9,801 VND/);
});

// Without a fee, 3000 NGN × 25000 / 1500 makes 50,000 VND. The second offer keeps the currency of
// the example, and nothing at all is drawn for it.
test('a price of another country stands there in the money of the reader too', () => {
  setEnvConfig({ serverEnv: { current_currency: 'vnd', currency_rates: { VND: 25000, NGN: 1500 }, trading_fee: 0 } });
  renderApp(<InReadersMoney offer={offer({ currency: 'NGN', fixed_coin_price: '3000' })} />);
  expect(screen.getByText('≈ 50,000 VND')).toBeOnTheScreen();
  renderApp(<InReadersMoney offer={offer({ fixed_coin_price: '3000' })} />);
  expect(screen.toJSON()).toBeNull();
});

// The status is found by the label of the dot, which is drawn only with needShowKycIcon. The icon
// depends on the level instead: absent at 1, present at 2.
test('only who is verified and here is marked so', () => {
  const badge = (facts: Partial<OfferRecord>) => <UsernameBadgeV2Point1 offer={offer(facts)} needShowKycIcon />;
  renderApp(badge({ user_level: 1, online_or_auto: false }));
  expect(screen.queryByTestId('verified_level2_icon')).toBeNull();
  expect(screen.getByLabelText('Offline')).toBeOnTheScreen();
  renderApp(badge({ user_level: 2, online_or_auto: true }));
  expect(screen.getByTestId('verified_level2_icon')).toBeOnTheScreen();
  expect(screen.getByLabelText('Active')).toBeOnTheScreen();
});

/**
 * Two banks of one way are joined as a series, with a space after the comma. Gift cards, and the
 * ways themselves, are joined by the bare separator, hence "ACB, BIDV,Steam,iTunes".
 */
const banks = { payment_method: 'local_bank', options: [{ bank_name: 'ACB' }, { bank_name: 'BIDV' }] };
const cards = { payment_method: 'Gift Cards', options: [{ gift_card_type: 'Steam' }, { gift_card_type: 'iTunes' }] };
/**
 * Without payment_info the name comes from the single fields of the offer, as it also does when
 * the list is empty.
 */
const old = { payment_info: undefined, bank_name: '' };

test.each<[Partial<OfferRecord>, string, boolean?]>([
  [{ payment_info: [banks, cards] }, 'ACB, BIDV,Steam,iTunes'],
  [{ payment_info: [banks, { payment_method: 'fiat_wallet' }] }, 'ACB, BIDV,VND wallet', true],
  [{ payment_info: [{ payment_method: 'MoMo' }] }, 'MoMo'],
  [{ payment_info: [], bank_name: 'Vietcombank' }, 'Vietcombank'],
  [{ ...old, payment_method: 'local_bank' }, 'Bank transfer (VND)'],
  // The wallet is the reader's own, whatever the offer's money is.
  [{ ...old, payment_method: 'fiat_wallet', currency: 'NGN' }, 'VND wallet', true],
  [{ ...old, payment_method: 'pago_movil' }, 'Pago Móvil'],
  [{ ...old, payment_method: 'Gift Cards', gift_card_type: 'Steam|||iTunes' }, 'Steam, iTunes'],
])('an offer with %j is paid by "%s"', (facts, paymentName, isFiatWallet = false) => {
  expect(getPaymentMethodName({ offer: offer(facts), fiatCurrency: 'vnd' })).toEqual({ paymentName, isFiatWallet });
});

// Owning the offer turns the sides around: the owner of a sell offer is paid, just like a reader
// who answers somebody's buy offer.
test.each([
  ['buy', false, /^You're paid from the buyer's Vantorix wallet/],
  ['sell', false, /^Pay from your Vantorix VND wallet/],
  ['buy', true, /^You can deposit VND from any bank/],
  ['sell', true, /^You're paid from the buyer's Vantorix wallet/],
] as const)(
  'an offer to %s, own: %s, tells who reads it whether they pay or are paid',
  async (offerType, isOwn, words) => {
    renderApp(<FiatWalletInfoView currency="VND" {...{ offerType, isOwn }} />, sessionFeature);
    fireEvent.press(await screen.findByRole('button', { name: 'Information' }));
    expect(await screen.findByText(words)).toBeOnTheScreen();
    if (isOwn) expect(screen.queryByText(/^Pay from your/)).toBeNull();
  },
);

// Both directions are closed in each case, so the type of the offer alone decides which text
// appears: who answers a sell offer has to deposit, who answers a buy offer will want to withdraw.
test.each([
  ['sell', /You can't deposit VND right now/],
  ['buy', /You can't withdraw VND right now/],
] as const)(
  'beside an offer to %s nobody reads that money can be moved while it is closed',
  async (offerType, words) => {
    setEnvConfig({ serverEnv: { fiat_restrictions: { deposit: ['vnd'], withdrawal: ['vnd'] } } });
    renderApp(<FiatWalletInfoView currency="VND" offerType={offerType} />, sessionFeature);
    fireEvent.press(await screen.findByRole('button', { name: 'Information' }));
    expect(await screen.findByText(words)).toBeOnTheScreen();
    expect(screen.queryByText(/You can deposit VND/)).toBeNull();
  },
);

// These names have to match the names of icons, so the odd ones are held too. The first hyphen is
// dropped and a run of spaces becomes one hyphen; a later hyphen stays between those of its
// spaces, which makes three. Letters outside ASCII vanish.
test.each([
  ['Alpha Bank', 'bank-alpha-bank'],
  ['Alpha-Beta', 'bank-alphabeta'],
  ['Alpha - Beta - Gamma', 'bank-alpha-beta---gamma'],
  ['Ngân hàng', 'bank-ngn-hng'],
  ['  Alpha  ', 'bank-alpha'],
  ['ธนาคาร', 'bank-'],
  ['', ''],
])('the icon of the bank "%s" is "%s"', (bank, icon) => expect(getBankIcon(bank)).toBe(icon));

// In the first case 0.00123456 × 1,000,000 is 1234.56, rounded up to 1240, and the smaller total
// gives 123,456, rounded down to 123,000. In the second, rounding would give 124,000 and 123,000,
// the wrong way round, so the exact amounts are kept. A minimum of zero is passed through, as it
// has no logarithm to count digits by.
test.each([
  [{ min_amount: '0.00123456', max_amount: '0.5', total_amount: '0.123456' }, 1_000_000, [1240, 123_000]],
  // So close together that rounding would leave nothing between them.
  [{ min_amount: '1', max_amount: '1.0001', total_amount: '9' }, 123_456, [123_456, 123_468.3456]],
  [{ min_amount: '0', max_amount: '2', total_amount: '9' }, 0.5, [0, 1]],
])('whatever lies between the shown limits can be traded: %j at %d', (amounts, price, limits) => {
  expect(limitsInMoney(offer(amounts), price)).toEqual(limits);
});

test.each([
  [{ offer_type: 'sell', payment_method: 'fiat_wallet' } as const, 'instant'],
  // The buyer may have to deposit the money first.
  [{ offer_type: 'buy', payment_method: 'fiat_wallet' } as const, undefined],
  [{ offer_type: 'sell', payment_method: 'local_bank' } as const, 'usually 7 min'],
])('only a trade that the reader pays from their wallet is called instant: %j', (facts, text) => {
  expect(usualTime(offer(facts))).toBe(text);
});
