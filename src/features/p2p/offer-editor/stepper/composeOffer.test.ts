/*
 * Checks that an offer survives the way into the form and back: valuesOf takes it apart, offerOf
 * puts it together and offerToSave prepares it for saving. Smaller tests cover the margin that
 * stands in for a missing price, the country that goes with a currency, and the labels of
 * titleCase.
 */
import { setEnvConfig } from '@/core/env/globals';
import type { OfferFormValues } from '../records';
import { offerToSave } from '../rules';
import { offerOf, valuesOf } from './form/composeOffer';
import { countryOfMoney } from './form/countryOfMoney';
import { titleCase } from './titleCase';

// Set before each test, so none depends on what another left behind. Three countries share the
// euro and one has the dong, which the cases of countryOfMoney rest on.
beforeEach(() => {
  setEnvConfig({
    serverEnv: {
      current_country: 'fr',
      country_currencies: { at: 'EUR', de: 'EUR', fr: 'EUR', vn: 'VND' },
      payment_method_additional_fields: { MoMo: ['phone_number'], ZaloPay: ['phone_number'] },
    },
  });
});

/**
 * The complete offer from which each case starts. The price ends in a zero on purpose of the
 * comparison: '90000.1' would not equal '90000.10'.
 */
const written: OfferFormValues = {
  id: 9,
  offer_type: 'sell',
  coin_currency: 'btc',
  currency: 'EUR',
  country_code: 'de',
  coin_price_type: 'fixed',
  fixed_coin_price: '90000.10',
  price: null,
  margin: null,
  max_coin_price: null,
  min_coin_price: null,
  reference_exchange: 'binance_BTCUSD',
  total_amount: '0.12345678',
  min_amount: '0.001',
  max_amount: '0.1',
  payment_method: 'local_bank',
  payment_details: { bank_name: 'N26', bank_account_number: 'DE89370400440532013000', bank_account_name: 'Lena' },
  payment_info: [{ payment_method: 'local_bank', options: [{ bank_name: 'N26' }] }],
  payment_time: 45,
  tags: ['fast release'],
  terms_of_trade: 'Only from your own account.',
  auto_reply_message: 'Hello!',
  allow_user_level_from: 2,
};
/**
 * Without as const the value would widen to string and no longer fit the type of the offer.
 */
const buys = { offer_type: 'buy' } as const;
const moves = { coin_price_type: 'dynamic', fixed_coin_price: '' } as const;

// Each row has a name and the fields that differ. The spread is shallow, so a row that changes
// payment_details or payment_info has to give them whole. Several choices are joined by ||| in one
// field but listed singly in payment_info: 'Amazon|||Steam' goes with two options.
test.each<[string, Partial<OfferFormValues>]>([
  ['sold for money on a bank account', {}],
  ['at a price near to the market', { ...moves, margin: '1.025' }],
  ['at a price from the form of one page, with its limit', { ...moves, price: '0.93', min_coin_price: '80000' }],
  [
    'bought from several banks',
    {
      ...buys,
      payment_details: { bank_name: 'N26' },
      payment_info: [{ payment_method: 'local_bank', options: [{ bank_name: 'N26' }, { bank_name: 'ING' }] }],
    },
  ],
  [
    'sold for gift cards',
    {
      payment_method: 'Gift Cards',
      payment_details: { gift_card_type: 'Amazon|||Steam' },
      payment_info: [
        { payment_method: 'Gift Cards', options: [{ gift_card_type: 'Amazon' }, { gift_card_type: 'Steam' }] },
      ],
    },
  ],
  [
    'paid through either of two services',
    {
      payment_method: 'MoMo|||ZaloPay',
      payment_details: { phone_number: '0901234567' },
      payment_info: [{ payment_method: 'MoMo' }, { payment_method: 'ZaloPay' }],
    },
  ],
  [
    'paid from the wallet',
    { ...buys, payment_method: 'fiat_wallet', payment_details: {}, payment_info: [{ payment_method: 'fiat_wallet' }] },
  ],
])('an offer that is opened and saved stays what it was: %s', (_, facts) => {
  const offer = { ...written, ...facts };
  // The result may carry further fields, but each one of the offer has to come back equal, null
  // included. The empty touched completes the values of the form, as valuesOf doesn't supply it
  // here.
  expect(offerToSave(offerOf({ ...valuesOf(offer), touched: {} }, offer))).toMatchObject(offer);
});

// A margin of '0' is expected to open as '1', a ratio that leaves the market's price as it is.
test('an offer without a price of its own stands at the market', () => {
  expect(valuesOf({ ...written, ...moves, margin: '0' })).toMatchObject({
    priceType: 'dynamic',
    unitPrice: '',
    margin: '1',
  });
});

// The money, the offer's own country, and where it stands then.
test.each([
  ['EUR', 'de', 'de'],
  ['EUR', 'vn', 'fr'],
  ['VND', 'de', 'vn'],
])('an offer in %s that was in %s is in %s', (currency, own, country) => {
  // The offer's own country stays if it uses the money, as de does with EUR. For vn with EUR the
  // current country fr is expected, not at, which comes first in the settings. Neither de nor fr
  // uses VND, so that leads to vn.
  expect(countryOfMoney(currency, own)).toBe(country);
});

// Words are split at blanks unless another separator is given, so 'fast_release' is one word by
// default and two with '_'. Each separator comes back as a blank, and two blanks in a row stay
// two.
test.each([
  ['', undefined, ''],
  ['FAST trader', undefined, 'Fast Trader'],
  ['fast_release', undefined, 'Fast_release'],
  ['fast_release', '_', 'Fast Release'],
  ['two  blanks', undefined, 'Two  Blanks'],
])('the label of "%s" split at %s is "%s"', (text, separator, label) => {
  expect(titleCase(text, separator)).toBe(label);
});
