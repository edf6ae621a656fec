import type { Sandbox } from '../../core/sandbox';
import { serverSettings } from '../../environment/settings';
import { cut, isMoney, keptAs } from '../coins';
import { TAXES } from '../makers';
import { isNftSwap } from '../settings';
import type { Order } from './orderList';

/** India keeps a part of what a coin is sold for. */
const PART = 0.01;
const COUNTRY = 'in';

export function withholdTax(sandbox: Sandbox, { owner, record, brought }: Order) {
  const { source_coin: source, destination_coin: coin } = record;
  // Who trades pieces of projects gets exactly what they confirmed.
  const isDue = owner.record.country_code === COUNTRY && !isMoney(source) && !isNftSwap(source, coin);
  if (!isDue || !serverSettings(sandbox).of(COUNTRY).tds_deduction_enabled) return;
  const tax = cut(brought.got.times(PART), coin);
  if (tax.eq(0)) return;
  const cause = { type: 'tds_deduction', ref: record.ref };
  sandbox.ledger.withdraw(owner.id, keptAs(coin), tax, cause);
  sandbox.ledger.deposit(TAXES, keptAs(coin), tax, cause);
  record.tds_deduction_amount = tax.toFixed();
  record.tds_deduction_currency = coin;
}
