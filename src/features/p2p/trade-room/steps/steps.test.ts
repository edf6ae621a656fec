/*
 * Checks which steps buildStepList gives a seller and which of them is the current one. Each row
 * lays a few facts over the example trade, and the list and the index that come back are read
 * together, as the index means nothing without its list. The last test looks at the wording of the
 * deposit step instead.
 */
import { setEnvConfig } from '@/core/env/globals';
import { trade } from '../example';
import type { TradeRecord } from '../records';
import { buildStepList } from './buildStepList';

// The rows with "vndk" count on this setup, which lists it as a fiat token while "btc" is listed
// as a coin.
beforeAll(() =>
  setEnvConfig({
    coinCurrencyConfig: { coin_currencies: ['btc'], coin_names: {}, not_coin_modes: [] },
    serverEnv: { fiat_tokens: ['vndk'], currency_to_fiat_token: { VND: 'vndk' } },
  }),
);

const picking = { enable_picking_checkpoint: true };

// The cast on "paused" lets a status outside the type through: such a trade still gets four steps
// and stands at the first stage, "trade_initialize".
test.each<[Partial<TradeRecord>, number, string]>([
  [{ status: 'awaiting' }, 4, 'trade_initialize'],
  [{ status: 'paid' }, 4, 'trade_seller_wait_for_payment'],
  [{ status: 'released' }, 4, 'trade_seller_release'],
  [{ status: 'paused' as 'paid' }, 4, 'trade_initialize'],
  [{ ...picking, status: 'unpaid' }, 5, 'trade_wait_for_buyer'],
  [{ ...picking, status: 'picked' }, 5, 'trade_seller_wait_for_payment'],
  [{ ...picking, status: 'unpaid', is_reopened: true }, 4, 'payment'],
  [{ use_fiat_deposit: true, status: 'unpaid' }, 5, 'trade_wait_for_buyer'],
  [{ use_fiat_deposit: true, taker_side: 'sell', status: 'unpaid' }, 4, 'trade_seller_wait_for_payment'],
  [{ coin_currency: 'vndk', taker_side: 'sell', status: 'paid' }, 4, 'trade_seller_fiat_token_wait_for_payment'],
  [{ coin_currency: 'vndk', status: 'paid' }, 4, 'trade_seller_wait_for_payment'],
])('the seller of %j sees %i steps and stands at "%s"', (facts, length, stepName) => {
  const { stepList, currentStep } = buildStepList(trade(facts, { role: 'seller' }));
  expect(stepList).toHaveLength(length);
  expect(stepList[currentStep]?.stepName).toBe(stepName);
});

test.each([
  ['vndk', 'VND locked'],
  ['btc', undefined],
])('who takes %s out of their wallet reads what is locked', (coin_currency, name) => {
  const { stepList } = buildStepList(trade({ coin_currency, taker_side: 'sell' }, { role: 'seller' }));
  expect(stepList.find(({ testID }) => testID === 'step-deposit')?.translatedStepName).toBe(name);
});
