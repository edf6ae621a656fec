/*
 * Checks offer prices, the coins each side sends and gets, the choice of an instant offer, payment
 * names and fees per coin. The price tables pass a rate straight to the calculator, while the
 * instant trade reads it from the shared `EventPool`. Fees and known payment methods come from the
 * server environment, which is shared too, so it is set before each test and a test may then
 * replace it.
 */
import { setEnvConfig } from '@/core/env/globals';
import { EventPool } from '@/core/market';
import { offer } from '../example';
import type { OfferRecord } from '../records';
import {
  BuyOfferAmountCalculator,
  bestOfferForInstantTrade,
  getPaymentMethodsV2,
  noOfferFound,
  OfferPriceCalculator,
  type PricedOffer,
  SellOfferAmountCalculator,
} from '.';

// The last test replaces the environment with other fees, so each test has to start from this one.
beforeEach(() => {
  setEnvConfig({
    serverEnv: {
      trading_fee: 0.01,
      original_trading_fee: 0.01,
      offer_payment_methods: [{ name: 'MoMo', group: 'payment_service' }],
    },
  });
  // The two sides differ so that a wrong choice shows: a "sell" offer with a margin reads the ask,
  // 1.5 × 202 = 303 for the taker, and 303 / 1.01 = 300 for the owner.
  EventPool.adsRates = { vn: { btc_bid: '99', btc_ask: '202' } };
});

// What the owner wrote, the rate of its reference, and what each side pays or gets for one coin.
test.each<[string, PricedOffer, string | undefined, owner: number, taker: number]>([
  ['a price follows the rate', { offer_type: 'sell', price: '2' }, '50', 100, 101],
  ['the owner who buys pays the fee too', { offer_type: 'buy', price: '2' }, '50', 100, 99],
  ['a fixed price does not follow', { offer_type: 'sell', fixed_coin_price: '70', price: '2' }, '50', 70, 70.7],
  ['an empty fixed price is none', { offer_type: 'sell', fixed_coin_price: '', price: '2' }, '50', 100, 101],
  [
    'a form that went from fixed to dynamic may hold both',
    { offer_type: 'sell', coin_price_type: 'dynamic', fixed_coin_price: '70', price: '2' },
    '50',
    100,
    101,
  ],
  [
    'typed amounts have separators',
    { offer_type: 'buy', coin_price_type: 'fixed', fixed_coin_price: '1,000' },
    '50',
    1000,
    990,
  ],
  [
    'a seller takes no less than their limit',
    { offer_type: 'sell', price: '2', min_coin_price: '120' },
    '50',
    120,
    121.2,
  ],
  ['a buyer pays no more than their limit', { offer_type: 'buy', price: '2', max_coin_price: '90' }, '50', 90, 89.1],
  [
    'a margin is one on the market price that takers see',
    { offer_type: 'sell', margin: '1.5', coin_currency: 'btc', country_code: 'vn' },
    '50',
    300,
    303,
  ],
  [
    'without rates the server has worked it out',
    { offer_type: 'sell', price: '2', price_per_coin_before_fee: '98' },
    undefined,
    98,
    98.98,
  ],
  [
    'a form without rates has no price',
    { offer_type: 'sell', coin_price_type: 'dynamic', price: '2', price_per_coin_before_fee: '98' },
    undefined,
    Number.NaN,
    Number.NaN,
  ],
])('%s', (_, priced, rate, owner, taker) => {
  const calculator = new OfferPriceCalculator(priced, rate);
  // `toEqual` holds NaN equal to NaN, which the row without any price relies on.
  expect([calculator.pricePerCoinBeforeFee, calculator.pricePerCoin]).toEqual([owner, taker]);
});

test('tax is withheld from those who sell to an offer, in money and in coins alike', () => {
  const taxed = offer({ offer_type: 'buy', price: '2', tds_deduction_ratio: '0.01' });
  const price = new OfferPriceCalculator(taxed, '50');
  // The owner's price is 2 × 50 = 100 and the taker's 100 × 0.99 = 99; the tax of 0.01 then splits
  // 99 into 98.01 and 0.99.
  expect([price.pricePerCoinWithTax, price.taxPricePerCoin]).toEqual([98.01, 0.99]);

  const bought = new BuyOfferAmountCalculator({ requestedCoinAmount: '1', offer: taxed });
  // The tax is taken from what the fee leaves: 1 × 0.99 = 0.99, then 0.99 × 0.99 = 0.9801.
  expect([bought.buyerReceivingCoinAmountWithoutTax, bought.buyerReceivingCoinAmount]).toEqual([0.99, 0.9801]);
  const sold = new SellOfferAmountCalculator({ requestedCoinAmount: '1', offer: offer() });
  // The buyer's amount is handed back as it was given, still a string; only the seller's is
  // calculated.
  expect([sold.buyerReceivingCoinAmount, sold.sellerSendingCoinAmount]).toEqual(['1', 1.01]);
});

test('an instant trade takes the best offer that is paid from money lying here', () => {
  // `bestOfferForInstantTrade` takes no rate as an argument, so it has to lie in the pool.
  EventPool.exchangeRates = { binance_BTCUSD: '50' };
  const byWallet = { payment_method: 'fiat_wallet', price: '2' };
  const offers = { 1: offer(), 2: offer({ id: 2, ...byWallet }), 3: offer({ id: 3, ...byWallet }) };
  // Offers 2 and 3 cost the same, so the order of the ids decides; offer 1 comes first but is not
  // paid by wallet.
  expect(bestOfferForInstantTrade(offers, ['1', '2', '3'])).toEqual({ bestOffer: offers[2], bestPrice: 101 });
  // Without a match the price is null as well, not NaN.
  expect(bestOfferForInstantTrade(offers, ['1'])).toEqual({ bestOffer: null, bestPrice: null });
  expect([noOfferFound('0.5', []), noOfferFound('0', []), noOfferFound(10, ['1'])]).toEqual([true, false, false]);
});

test.each<[Partial<OfferRecord>, string[]]>([
  [{ payment_method: 'local_bank', payment_info: undefined, bank_name: 'ACB' }, ['ACB']],
  [{ payment_method: 'p2p_banking', payment_info: undefined, bank_name: 'ACB' }, ['ACB']],
  [{ payment_method: 'Gift Cards', payment_info: undefined, gift_card_type: 'Steam|||Xbox' }, ['Steam', 'Xbox']],
  [{ payment_method: 'Gift Cards', payment_info: [{ payment_method: 'Gift Cards', options: [] }] }, []],
  [
    { payment_method: 'MoMo', payment_info: [{ payment_method: 'MoMo' }, { payment_method: 'ZaloPay' }] },
    ['MoMo', 'ZaloPay'],
  ],
  [{ payment_method: 'Wise|||Skrill', payment_info: [{ payment_method: 'Wise' }] }, ['Wise', 'Skrill']],
])('%j is paid by %j', (facts, names) => {
  // An empty `options` list still counts as present, so the gift card row gives no names. MoMo is
  // listed as a payment service, so its names come from `payment_info`; Wise is not, so the joined
  // `payment_method` is split.
  expect(getPaymentMethodsV2(offer(facts))).toEqual(names);
});

test("each coin has its own fee, whatever coin the app is about: the exchange's tokens are free", () => {
  const env = { fiat_tokens: ['vndk', 'ngnk'], original_trading_fee: 0.01 };
  // A fixed price needs no rate, so only the fee can move the result from 100.
  const priceOf = (coin_currency: string) =>
    new OfferPriceCalculator({ offer_type: 'sell', coin_currency, fixed_coin_price: '100' }, undefined).pricePerCoin;
  setEnvConfig({ serverEnv: { ...env, trading_fee: 0.01 } });
  expect([priceOf('btc'), priceOf('ngnk')]).toEqual([101, 100]);
  // With `trading_fee` at 0, btc still costs 101, because `original_trading_fee` goes first for a
  // named coin.
  setEnvConfig({ serverEnv: { ...env, trading_fee: 0 } });
  expect([priceOf('btc'), priceOf('vndk')]).toEqual([101, 100]);
});
