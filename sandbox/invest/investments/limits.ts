/*
 * Checks the profit and loss percentages at which an investment should close by itself and stores
 * them. The checks go from the state of the investment, through the sign of each number, to the
 * present market price. Nothing is written until all of them have passed.
 */
import type { AutoCloseRequest } from '@/features/invest/investments/records';
import { refuse } from '../../core/refuse';
import type { Sandbox } from '../../core/sandbox';
import { type Investment, limitsOf } from './investment';
import { investmentList } from './investmentList';
import { pricesNow } from './prices';

const isAmount = (value: unknown) => value === null || (typeof value === 'number' && Number.isFinite(value));

/** Sets when the exchange closes an investment by itself. A limit that is passed already would close it at once. */
export function setLimits(sandbox: Sandbox, investment: Investment, wanted: AutoCloseRequest) {
  // A limit that is left out becomes null, so a call hands on both limits every time.
  const { auto_close_upper_pnl_percentage: upper = null, auto_close_lower_pnl_percentage: lower = null } = wanted;
  const { facts } = investment;
  if (facts.status !== 'started' || investment.proceeds)
    refuse('This investment holds no coins now.', 'Khoản đầu tư này hiện không giữ coin.');
  // Null means no limit and passes through the defaults 1 and -1. An upper limit of 0 or a lower
  // one of 5 is refused.
  if (!isAmount(upper) || !isAmount(lower) || (upper ?? 1) <= 0 || (lower ?? -1) >= 0)
    refuse('Enter percentages above 0.', 'Hãy nhập phần trăm lớn hơn 0.');

  const limits = { auto_close_upper_pnl_percentage: upper, auto_close_lower_pnl_percentage: lower };
  // The new limits are tried on a copy, so a refusal leaves the investment as it was.
  const { lowest, highest } = limitsOf({ ...investment, facts: { ...facts, ...limits } });
  const worth = pricesNow(sandbox).sellsFor(facts.base_coin, facts.base_amount);
  if (worth.lte(lowest) || (highest && worth.gte(highest)))
    refuse('The price is past this limit already.', 'Giá đã vượt qua mức này rồi.');
  investmentList(sandbox).change(investment, limits);
}
