import type { SwapOrderStatus } from '@/features/swap/orders/records';
import { said } from '../../core/languages';
import { refuse } from '../../core/refuse';
import { service } from '../../core/service';
import { type Order, orderList } from './orderList';

/** What the operator can decide about the next order. */
export const OUTCOMES = ['refused', 'rejected', 'verifying'] as const;
export type Outcome = (typeof OUTCOMES)[number];

const CHECKING = 40;

/** How an order at the market's price comes to its end. */
export const course = service(sandbox => {
  const { change, next, end } = orderList(sandbox);
  let decided: Outcome | undefined;
  const take = () => {
    const outcome = decided;
    decided = undefined;
    return outcome;
  };
  return {
    decide(outcome: Outcome) {
      decided = outcome;
    },
    /** Before anything is set aside for it. */
    mayBegin() {
      if (decided === 'refused' && take())
        refuse('Swaps are paused for a moment. Try again soon.', 'Hoán đổi đang tạm dừng. Vui lòng thử lại sau.');
    },
    /** One second in the first status, two in the next, and then what happens to it. */
    begin(order: Order, [first, second]: [SwapOrderStatus, SwapOrderStatus], finish: () => void) {
      const outcome = take();
      const last = () => {
        if (outcome === 'verifying') {
          change(order, { status: 'verifying' });
          next(order, CHECKING, finish);
        } else if (outcome === 'rejected')
          end(order, 'rejected', said('The operator turned it down.', 'Sàn đã từ chối lệnh này.'));
        else finish();
      };
      change(order, { status: first });
      next(order, 1, () => {
        change(order, { status: second });
        next(order, 2, last);
      });
    },
  };
});
