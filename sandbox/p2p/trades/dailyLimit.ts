/*
 * Adds up in dollars what a buyer purchases and refuses if the sum is over the limit for their
 * level. Which purchases belong to the day is the caller's choice: no date is looked at here.
 */
import Big from 'big.js';
import { refuse } from '../../core/refuse';
import type { Sandbox } from '../../core/sandbox';
import type { SandboxUser } from '../../core/users';
import { marketPrices } from '../../market';
import { tradingSettings } from '../settings';

interface Purchase {
  coin: string;
  amount: string;
}

/** Refuses purchases of one day that are too much together for the buyer's level. */
export function checkDailyLimit(sandbox: Sandbox, { played, record }: SandboxUser, purchases: Purchase[]) {
  // A level of 2.7 uses the entry at 2, and a missing level counts as 0.
  const limit = tradingSettings.daily_aml_buying_limits?.[Math.floor(record.level ?? 0)];
  if (!limit || played) return;
  const { usd } = marketPrices(sandbox);
  const dollars = purchases.reduce((sum, { coin, amount }) => sum.plus(usd(coin).times(amount)), new Big(0));
  // A sum exactly at the limit passes.
  if (dollars.lte(limit)) return;
  const shown = Number(limit).toLocaleString('en');
  refuse(
    `At your level you can buy coins for up to ${shown} USD a day.`,
    `Ở cấp của bạn, bạn có thể mua coin tối đa ${shown} USD mỗi ngày.`,
  );
}
