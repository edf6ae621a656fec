import type { Amount } from '@/core/amounts';
import { cashbackOf } from '@/features/rewards/vouchers/cashback';
import { refuse } from '../../core/refuse';
import type { Sandbox } from '../../core/sandbox';
import type { SandboxUser } from '../../core/users';
import { marketPrices } from '../../market';
import { vouchers } from '../../rewards/vouchers';
import { Exact, keptAs } from '../coins';
import { makers } from '../makers';
import type { NewSwap } from './newOrder';
import { type Order, orderList } from './orderList';

/**
 * What the voucher that a swap names gives back of it. It is looked at before anything is set aside; then it belongs to
 * the order, which pays it out when it is filled, or gives the voucher back.
 */
export function cashbackFor(sandbox: Sandbox, user: SandboxUser, { source, paid }: NewSwap, code?: string | null) {
  if (!code) return () => {};
  const market = marketPrices(sandbox);
  const voucher = vouchers(sandbox).usable(user, code);
  const worth = market.inUsdt(keptAs(source), paid);
  const amount: Amount = cashbackOf(voucher.facts, worth.toFixed());
  if (!amount)
    refuse('This swap is too small for your voucher.', 'Lệnh swap này quá nhỏ để dùng phiếu ưu đãi của bạn.');
  return (order: Order) => {
    voucher.isUsed = true;
    order.afterFilled = () => {
      makers(sandbox).pay(user.id, 'usdt', new Exact(amount), { type: 'cashback', ref: order.record.ref });
      orderList(sandbox).change(order, { cashback_amount: String(amount) });
    };
    order.afterEnded = () => {
      voucher.isUsed = false;
    };
  };
}
