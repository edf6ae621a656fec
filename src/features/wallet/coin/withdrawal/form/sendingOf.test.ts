/*
 * Checks what sendingOf derives from the typed values and the choices: the network, the fee and
 * the most that can be sent. The last test covers the exact sums. Fees and percentages are set
 * before each test, so the expected numbers can be worked out from them.
 */
import { COIN_CURRENCY_CONFIG } from '@/core/env/globals';
import { openWalletMarket } from '@/testing/wallet';
import type { WithdrawalType } from '../records';
import { amountInFull, sendingOf, totalOf } from './sendingOf';
import { emptyValues } from './values';

/**
 * The first address fits one network of usdt, the second fits several, which gives both a clear
 * and an undecided case.
 */
const ofTron = 'TJRabPrwbZy45sbavfcjinPJC18kjpRTv8';
const ofEthereum = '0x52908400098527886E0F7030069857D2E4169EE7';

beforeEach(() =>
  openWalletMarket({
    withdraw_fees: { btc: '0.00000001', usdt_tron: '1', usdt_bsc: '0.3', eth: '0.002' },
    withdrawal_fee_percentages: { eth: 0.1, usdt: 5, usdt_bsc: 0 },
  }),
);

test.each<[string, string, string, string, WithdrawalType, string, number]>([
  ['the fixed fee is left over', 'btc', '0.5', '', 'withdraw_to_wallet', '0.49999999', 0.00000001],
  ['to the last digit', 'btc', '9007199254.99999999', '', 'withdraw_to_wallet', '9007199254.99999998', 0.00000001],
  ['never less than nothing', 'btc', '0', '', 'withdraw_to_wallet', '0', 0.00000001],
  ['a percentage is part of all there is', 'eth', '1.001', '1', 'withdraw_to_wallet', '1', 0.001],
  ['and cut to the digits of the coin', 'eth', '0.0205', '0.02', 'withdraw_to_wallet', '0.020479', 0.00002],
  ['without an amount the fixed fee is named', 'eth', '1.001', '', 'withdraw_to_wallet', '1', 0.002],
  ['other users get all of it', 'eth', '0.0205', '0.01', 'donate_to_username', '0.0205', 0],
  ['and so do gifts', 'btc', '0.5', '', 'lucky_money', '0.5', 0],
])('%s', (_, coinCurrency, available, coin_amount, withdrawalType, most, fee) => {
  const choices = { coinCurrency, available, withdrawalType, chosenLayer: null };
  const { availableWithdrawableBalance, withdrawalFee } = sendingOf({ ...emptyValues, coin_amount }, choices);
  expect([availableWithdrawableBalance, withdrawalFee]).toEqual([most, fee]);
});

// An address that fits one network overrides the choice and counts as matched. One that fits
// several keeps a choice that suits it, as bsc, and drops one that does not, as tron. While no
// network is settled the fee is 0, because usdt has fixed fees per network only.
test.each<[string, string | null, string | null, boolean, number]>([
  ['', null, null, false, 0],
  ['', 'bsc', 'bsc', false, 0.3],
  // What somebody chose before does not count against the address.
  [ofTron, 'bsc', 'tron', true, 1],
  [` ${ofTron}\n`, null, 'tron', true, 1],
  // It can be on several: nobody guesses.
  [ofEthereum, null, null, false, 0],
  [ofEthereum, 'tron', null, false, 0],
  [ofEthereum, 'bsc', 'bsc', false, 0.3],
])('the address "%s" and the choice of %s mean %s', (coin_address, chosenLayer, layer, autoMatched, fee) => {
  const choices = { coinCurrency: 'usdt', withdrawalType: 'withdraw_to_wallet', available: '10', chosenLayer } as const;
  expect(sendingOf({ ...emptyValues, coin_address }, choices)).toMatchObject({
    selectedCoinLayer: layer,
    autoMatched,
    withdrawalFee: fee,
  });
});

// The network is bsc because qelta has no other, not because of the address, so autoMatched stays
// false.
test('the only network of a coin is not read from an address that others have too', () => {
  Object.assign(COIN_CURRENCY_CONFIG, { coin_to_layers: { usdt: ['tron', 'ethereum', 'bsc'], qelta: ['bsc'] } });
  const choices = { coinCurrency: 'qelta', withdrawalType: 'withdraw_to_wallet', chosenLayer: null } as const;
  expect(sendingOf({ ...emptyValues, coin_address: ofEthereum }, choices)).toMatchObject({
    selectedCoinLayer: 'bsc',
    autoMatched: false,
  });
});

// Floating-point addition would make 0.30000000000000004 of 0.1 and 0.2. amountInFull fills usdt
// up to two decimals but cuts none of the further ones.
test('what leaves the wallet is exact', () => {
  expect(totalOf('9007199254.99999998', 0.00000001)).toBe('9007199254.99999999');
  expect(totalOf('0.1', 0.2)).toBe('0.3');
  expect(amountInFull(totalOf('12.34', 0.01234), 'usdt')).toBe('12.35234');
  expect(amountInFull('5', 'usdt')).toBe('5.00');
});
