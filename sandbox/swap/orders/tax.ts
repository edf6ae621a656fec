import { EXCHANGE } from '../../core/ledger';
import type { Sandbox } from '../../core/sandbox';
import { serverSettings } from '../../environment/settings';
import { cut, isMoney, keptAs } from '../coins';
import type { Order } from './orderList';

/** India keeps a part of what a coin is sold for. The exchange hands it on. */
const PART = 0.01;
const COUNTRY = 'in';

export function withholdTax({ ledger, ...sandbox }: Sandbox, { owner, record, brought }: Order) {
  const isDue = owner.record.country_code === COUNTRY && !isMoney(record.source_coin);
  if (!isDue || !serverSettings({ ledger, ...sandbox }).of(COUNTRY).tds_deduction_enabled) return;
  const coin = record.destination_coin;
  const tax = cut(brought.got.times(PART), coin);
  if (tax.eq(0)) return;
  const cause = { type: 'tds_deduction', ref: record.ref };
  ledger.withdraw(owner.id, keptAs(coin), tax, cause);
  ledger.deposit(EXCHANGE, keptAs(coin), tax, cause);
  record.tds_deduction_amount = tax.toFixed();
  record.tds_deduction_currency = coin;
}
