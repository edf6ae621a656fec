/*
 * Gives the operator three switches over swaps: move one order to a status, add up all the money,
 * and decide how the next market swap goes. Words typed by the operator are looked up in fixed
 * lists first, and an unknown one is refused with the list of those allowed. The orders themselves
 * are changed through the order list, and the next outcome is left with the course.
 */
import type { SwapOrderStatus } from '@/features/swap/orders/records';
import { missing, refuse } from '../../core/refuse';
import type { SandboxFeature } from '../../core/sandbox';
import { cut } from '../coins';
import { makers } from '../makers';
import { course, OUTCOMES } from './course';
import { isOpen, orderList } from './orderList';

/**
 * Also the text of the refusal, which names them in this order.
 */
const statuses: SwapOrderStatus[] = [
  'pending',
  'placing',
  'executing',
  'partial_filled',
  'filled',
  'verifying',
  'stopping',
  'cancelled',
  'rejected',
];

/** What the operator can do to swaps. */
export const swapSwitches: SandboxFeature = sandbox => {
  const orders = orderList(sandbox);

  sandbox.operator.add(
    {
      name: 'swap-status',
      group: 'Swaps',
      label: 'Move a swap to a status, where it stays. Without a ref it is the last one',
      fields: { ref: '', status: 'filled', reason: '' },
      run({ ref, status: wanted, reason }) {
        // Without a ref the first order in the list matches, so the label holds only while the
        // list has the newest order first.
        const order = orders.all().find(({ record }) => !ref || record.ref === ref);
        if (!order) missing(`There is no swap "${ref}"`);
        const status = statuses.find(one => one === wanted);
        if (!status) refuse(`It can be ${statuses.join(', ')}`);
        // An order that has ended can't be moved again, not even to another ending.
        if (!isOpen(order)) refuse(`The swap is ${order.record.status} already`);
        // Filling without an amount takes all that is left. A partial filling takes half of what
        // is still held, so 100 held becomes 50, and a second time 25.
        if (status === 'filled') orders.fill(order);
        else if (status === 'partial_filled') orders.fill(order, cut(order.held.div(2), order.record.source_coin));
        else if (status === 'cancelled' || status === 'rejected') orders.end(order, status, reason || undefined);
        else orders.hold(order, status);
        // Read from the order after the change, so the answer shows where it really stands.
        return { ref: order.record.ref, status: order.record.status };
      },
    },
    {
      name: 'all-money',
      group: 'Swaps',
      label: 'Add up all balances with the pools and the fees: swaps never change it',
      run: () => makers(sandbox).everything(),
    },
    {
      name: 'next-swap',
      group: 'Swaps',
      label: `Decide about the next swap at the market's price: ${OUTCOMES.join(', ')} (held for 40 seconds)`,
      fields: { outcome: 'rejected' },
      run({ outcome: wanted }) {
        const outcome = OUTCOMES.find(one => one === wanted);
        if (!outcome) refuse(`It can be ${OUTCOMES.join(', ')}`);
        course(sandbox).decide(outcome);
      },
    },
  );
};
