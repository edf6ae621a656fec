/*
 * Tests the rules for an offer's price, amounts and payment, together with the starting price, the
 * offer's place in the market and the loss against it. The rules read global settings and rates,
 * so these are set before each test and some tests then change them in place. Most cases start
 * from one valid offer and override only the fields they are about.
 */
import { COIN_CURRENCY_CONFIG, SERVER_ENV, setEnvConfig } from '@/core/env/globals';
import { EventPool } from '@/core/market';
import { assignStore, createAppStore } from '@/core/store';
import { lossToMarket } from '../../offers/market-rates';
import { assignOfferPrice, getDefaultOffer } from '../editing';
import type { OfferFormValues } from '../records';
import { distanceToMarket } from '../standing/distanceToMarket';
import { standingOf } from '../standing/standingOf';
import { getMinTradeAmount, offerToSave, validate, validateBalance } from '.';

beforeEach(() => {
  assignStore(createAppStore({ features: [], report: () => {} }).appStore);
  setEnvConfig({
    serverEnv: {
      current_country: 'vn',
      coin_currency: 'btc',
      country_currencies: { vn: 'VND' },
      trading_fee: 0.2,
      fiat_wallet_offer_reserve_ratio: 0.01,
      price_limit_rate: { dynamic: { min: 0.9, max: 1.1 } },
    },
  });
  // Set again for every test, because the first one empties the exchange rates.
  COIN_CURRENCY_CONFIG.precision_digits = { btc: 8, usdt: 2 };
  EventPool.exchangeRates = { binance_BTCUSD: '50', usdt_USDTUSD: '1.0002' };
  EventPool.adsRates = { vn: { btc_bid: '1000', btc_ask: '1200' } };
});

const buys = { offer_type: 'buy', payment_method: 'fiat_wallet' } as const;
/**
 * The spaces and the hyphen in the number are deliberate: the saving test expects them to be gone.
 */
const account = { bank_name: 'ACB', bank_account_number: '0071 0012 345-67', bank_account_name: 'TRAN THI LINH' };
/**
 * The overrides come last and replace whole fields, so a case that changes payment_details must
 * spread account itself to keep the rest. The defaults are fetched inside the function, after
 * beforeEach has set the environment.
 */
const written = (values: Partial<OfferFormValues> = {}): OfferFormValues => ({
  ...getDefaultOffer(),
  price: '20',
  total_amount: '2',
  min_amount: '0.1',
  max_amount: '1.5',
  payment_details: account,
  ...values,
});

test.each([
  ['buy', 25],
  ['sell', 20],
] as const)('a new offer to %s begins at the price that others read in the market', (offer_type, price) => {
  const state = createAppStore({ features: [], report: () => {} }).appStore.getState();
  expect(assignOfferPrice({ offer: { ...getDefaultOffer(), offer_type }, state }).price).toBe(price);
  // Without exchange rates the price has to be null, not a number worked out from nothing.
  EventPool.exchangeRates = {};
  expect(assignOfferPrice({ offer: { ...getDefaultOffer(), offer_type }, state }).price).toBeNull();
});

// The margin limits are 0.9 and 1.1 and include their ends, so 0.9 passes and 1.11 fails. Dust is
// 0.001 against a least trade of 0.01 btc. A minimum of 1.6 over a maximum of 1.5 is reported at
// the maximum. A total of 0.05 fails because it is below the minimum of 0.1, yet a total of 1 may
// be below the maximum of 1.5.
test.each<[string, Partial<OfferFormValues>, object]>([
  ['nothing is wrong', {}, {}],
  ['a price is missing', { coin_price_type: 'fixed' }, { fixed_coin_price: expect.any(String) }],
  ['a price of the other kind does not count', { price: '', fixed_coin_price: '9' }, { price: expect.any(String) }],
  ['a price at the market within limits', { price: null, margin: 0.9 }, {}],
  ['a price beyond them', { price: null, margin: 1.11 }, { margin: expect.any(String) }],
  ['dust', { min_amount: '0.001' }, { min_amount: expect.any(String) }],
  ['limits the wrong way round', { min_amount: '1.6' }, { max_amount: expect.any(String) }],
  ['nothing at all', { total_amount: '0' }, { total_amount: expect.not.stringContaining('empty') }],
  ['less than one trade', { total_amount: '0.05' }, { total_amount: expect.any(String) }],
  ['less left than the largest trade', { total_amount: '1' }, {}],
  [
    'money would be lost on the way',
    { payment_details: { ...account, bank_account_number: 'abc <b>' } },
    { payment_details: { bank_account_number: expect.any(String) } },
  ],
  ['who buys has no account to name', { offer_type: 'buy', payment_details: { bank_name: 'ACB' } }, {}],
  ['terms are needed', { payment_method: 'fiat_wallet', terms_of_trade: ' ' }, { terms_of_trade: expect.any(String) }],
])('%s: %o', (_, values, errors) => {
  // Compares the whole result, so an additional error at another field fails the case as well.
  expect(validate(written(values), { fiat_wallet: true })).toEqual(errors);
});

// At a price of 100, buying 9.9 coins takes 990 and leaves 10 of the 1000, the reserve of 0.01.
// Buying 10 would take all 1000 and is refused. A balance that is not given raises no error, nor
// does a purchase paid outside the wallet.
test.each<[string, Partial<OfferFormValues>, object, boolean]>([
  ['all one has', {}, { coinBalance: '2' }, true],
  ['more than one has', { total_amount: '2.5' }, { coinBalance: '2' }, false],
  ['not known yet', { total_amount: '2.5' }, {}, true],
  ['money keeps a reserve', { ...buys, total_amount: '9.9' }, { fiatBalance: '1000' }, true],
  ['and no more', { ...buys, total_amount: '10' }, { fiatBalance: '1000' }, false],
  ['money elsewhere', { offer_type: 'buy', total_amount: '10' }, { fiatBalance: '1000' }, true],
])('%s', (_, values, balances, isEnough) => {
  expect(validateBalance(written(values), { price: 100, ...balances })).toEqual(
    isEnough ? {} : { total_amount: expect.any(String) },
  );
});

test('nobody is told to deposit what is closed for deposits', () => {
  // A function, not a list, so that the same two checks run once before and once after the
  // restrictions are set.
  const told = () => [
    validateBalance(written({ total_amount: '2.5' }), { price: 100, coinBalance: '2' }).total_amount,
    validateBalance(written({ ...buys, total_amount: '10' }), { price: 100, fiatBalance: '1000' }).total_amount,
  ];
  expect(told()).toEqual([expect.stringContaining('deposit more'), expect.stringContaining('deposit more')]);
  Object.assign(SERVER_ENV, { coin_restrictions: { deposit: ['btc'] }, fiat_restrictions: { deposit: ['vnd'] } });
  expect(told()).toEqual(["You don't have enough BTC available", "You don't have enough VND available"]);
});

test('what is saved is what was typed, without what was taken back', () => {
  const saved = offerToSave(
    written({
      coin_price_type: 'fixed',
      fixed_coin_price: '1,625,600,000.10',
      min_coin_price: '5',
      total_amount: '0.12345678',
      payment_details: { ...account, phone_number: '0912345678' },
      payment_info: [{ payment_method: 'MoMo' }],
    }),
  );
  // Thousands separators go but the final zero of the price stays. The MoMo entry disagrees with
  // the chosen method, so it is rebuilt from the account's bank.
  expect(saved).toMatchObject({
    fixed_coin_price: '1625600000.10',
    price: null,
    min_coin_price: null,
    total_amount: '0.12345678',
    payment_details: { ...account, bank_account_number: '0071001234567' },
    payment_info: [{ payment_method: 'local_bank', options: [{ bank_name: 'ACB' }] }],
  });
  // Needs its own check, since toMatchObject ignores additional keys.
  expect(saved.payment_details).not.toHaveProperty('phone_number');
  // Saving what was already saved must change nothing.
  expect(offerToSave(saved)).toEqual(saved);

  // One account, and a market entry that names several banks: both are still right.
  const payment_info = [{ payment_method: 'local_bank', options: [{ bank_name: 'BIDV' }, { bank_name: 'ACB' }] }];
  expect(offerToSave(written({ payment_info }))).toMatchObject({ payment_info, payment_descriptions: 'BIDV, ACB' });
});

test('an offer knows its place, and a slip of a digit shows', () => {
  // Three prices are loaded out of a count of 20, so a place can be told only among those three.
  const prices = [100, 101, 103];
  const market = { offers: prices as never[], count: 20, priceOf: (price: unknown) => price as number };
  // 100 and 101 are cheaper than 102, which makes it third; the count of 21 includes the offer
  // itself.
  expect(standingOf('sell', 102, market)).toEqual({ bestPrice: 100, place: 3, count: 21 });
  expect(standingOf('sell', 100.0000001, market)?.place).toBe(1); // a rounding is no worse price
  // For a buyer the highest price is best, so only 103 stands before 102.
  expect(standingOf('buy', 102, market)).toMatchObject({ bestPrice: 103, place: 2 });
  // 110 lies behind every loaded price, and how many of the others come before it is unknown.
  expect(standingOf('sell', 110, market)?.place).toBeUndefined();
  // 120 against an ask of 1200 is a tenth of it, hence 90 percent below.
  expect(distanceToMarket(written(), 120, { bid: '1000', ask: '1200' })).toBe(-90);
});

// The token is measured against 1: paying 995 is 994 times too much, or 99,400 percent. Selling at
// 0.995 loses only half a percent and gives undefined, as does a price in the owner's favour.
test.each<[string, Partial<OfferFormValues>, number | undefined]>([
  ['buying above what others ask', { offer_type: 'buy', fixed_coin_price: '1800' }, 20],
  ['buying below it', { offer_type: 'buy', fixed_coin_price: '1400' }, undefined],
  ['selling for a digit less', { offer_type: 'sell', fixed_coin_price: '100' }, 88],
  ['995 for a token of one dong', { offer_type: 'buy', coin_currency: 'vndk', fixed_coin_price: '995' }, 99_400],
  ['the usual 0.995', { offer_type: 'sell', coin_currency: 'vndk', fixed_coin_price: '0.995' }, undefined],
])('the owner is asked by how much they lose to the market: %s', (_, values, percent) => {
  Object.assign(SERVER_ENV, { fiat_tokens: ['vndk'] });
  const loss = lossToMarket(written({ coin_price_type: 'fixed', country_code: 'vn', ...values }), undefined);
  // Undefined has to pass through unrounded, because Math.round would turn it into NaN.
  expect(loss && Math.round(loss)).toBe(percent);
});

// A btc rate of 50 has a logarithm of about 1.7, rounded to 2 places: 0.01. Any rate from about 32
// to 316 gives the same. For usdt the logarithm rounds to 0, which gives 1. No precision is set
// for kovra, so the default of 2 decimals applies.
test('the least trade does not move with every price', () => {
  expect([getMinTradeAmount('btc'), getMinTradeAmount('usdt'), getMinTradeAmount('kovra')]).toEqual([
    '0.01',
    '1',
    '0.01',
  ]);
});
