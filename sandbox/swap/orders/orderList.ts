import type Big from 'big.js';
import type { SwapOrder, SwapOrderStatus } from '@/features/swap/orders/records';
import { said } from '../../core/languages';
import type { Cause } from '../../core/ledger';
import { missing, refuse } from '../../core/refuse';
import { service } from '../../core/service';
import type { SandboxUser } from '../../core/users';
import { cut, Exact, keptAs } from '../coins';
import { type Filled, nothing, together } from '../filling/filled';
import { makers } from '../makers';
import { outcomeOf } from './outcome';
import { withholdTax } from './tax';

/** What an amount of its source coin brings now, after `before` of it was exchanged; nothing when nobody takes it. */
export type Worth = (amount: Big, before: Big) => Filled | undefined;

export interface Order {
  owner: SandboxUser;
  record: SwapOrder;
  worth: Worth;
  /** Of the source coin: set aside for it, and not exchanged yet. */
  held: Big;
  /** What it has brought so far. */
  brought: Filled;
  /** From before the sandbox opened: its money lies outside the wallet. */
  isOld: boolean;
  /** Ends what would come next by itself. */
  cancelNext?: () => void;
  /** It pays for something: told when it has brought all. */
  afterFilled?: () => void;
  /** Told when it comes to its end without that. */
  afterEnded?: () => void;
}

export type NewOrder = Pick<SwapOrder, 'order_type' | 'source_coin' | 'destination_coin' | 'source_amount'> &
  Partial<SwapOrder>;

const FIRST_NUMBER = 204871;
/** In seconds. */
const STOPPING = 2;

const ENDED: SwapOrderStatus[] = ['filled', 'rejected', 'cancelled'];
export const isOpen = ({ record }: Order) => !ENDED.includes(record.status);

const nobodyTakesIt = said('Nobody takes this amount now.', 'Hiện không ai nhận số lượng này.');

const newestFirst = (orders: Order[]) =>
  [...orders].reverse().sort((one, other) => other.record.created_at_timestamp - one.record.created_at_timestamp);

const exchanged = ({ record, held }: Order) => new Exact(record.source_amount).minus(held);

/**
 * Every swap order and how it stands. Its money is set aside from the beginning; then it is exchanged, at once or in parts,
 * and what is left at the end is free again.
 */
export const orderList = service(sandbox => {
  const { clock, ledger, rooms } = sandbox;
  const all: Order[] = [];
  const listeners: ((order: Order) => void)[] = [];
  const causeOf = ({ record }: Order): Cause => ({
    type: record.is_amm_order ? (record.order_type === 'limit' ? 'limit_order' : 'amm_order') : 'instant_order',
    ref: record.ref,
  });

  const names = ({ is_amm_order }: Partial<SwapOrder>) => {
    const id = FIRST_NUMBER + all.length;
    return is_amm_order ? { id, ref: `AMM${id}` } : { ref: `BOOK${id}` };
  };

  function change(order: Order, facts: Partial<SwapOrder>) {
    Object.assign(order.record, facts);
    rooms.send(`${order.owner.id}:swap_orders`, 'update', order.record);
  }
  /** What comes next, in so many seconds, unless something else happens to the order before. */
  function next(order: Order, seconds: number, step: () => void) {
    order.cancelNext?.();
    order.cancelNext = clock.after(seconds * 1000, step);
  }

  /** Exchanges a part of an order at the price of now. */
  function exchange(order: Order, amount: Big, filled: Filled) {
    const { owner, isOld, brought } = order;
    const { source_coin: source, destination_coin: destination } = order.record;
    order.brought = together(brought, filled);
    order.held = order.held.minus(amount);
    // The digits that one part lost may make a whole one with the next.
    const due = cut(order.brought.got, destination).minus(cut(brought.got, destination));
    if (!isOld) makers(sandbox).take(owner.id, source, amount, causeOf(order));
    makers(sandbox).pay(owner.id, destination, due, causeOf(order));
    Object.assign(order.record, outcomeOf(order));
  }

  /** So much of what was set aside is the owner's again. */
  function giveBack(order: Order, amount: Big) {
    const { owner, record, isOld } = order;
    if (isOld) makers(sandbox).pay(owner.id, record.source_coin, amount, causeOf(order));
    else ledger.unfreeze(owner.id, keptAs(record.source_coin), amount, causeOf(order));
    order.held = order.held.minus(amount);
  }

  /** Ends an order; what was not exchanged is free again. */
  function end(order: Order, status: 'rejected' | 'cancelled', status_explanation?: string) {
    order.cancelNext?.();
    const is_inactive = exchanged(order).eq(0);
    giveBack(order, order.held);
    change(order, { status, status_explanation, is_inactive });
    order.afterEnded?.();
  }

  return {
    all: () => newestFirst(all),
    of: (user: SandboxUser) => newestFirst(all.filter(({ owner }) => owner === user)),
    own(user: SandboxUser, ref: string) {
      const found = all.find(({ owner, record }) => owner === user && record.ref === ref);
      if (!found) missing("We couldn't find this swap.", 'Không tìm thấy lệnh swap này.');
      return found;
    },
    place(owner: SandboxUser, facts: NewOrder, worth: Worth): Order {
      const record: SwapOrder = {
        ...names(facts),
        status: 'pending',
        filled_amount: '0',
        created_at_timestamp: clock.seconds(),
        filled_at_timestamp: 0,
        is_followed: false,
        ...facts,
      };
      const held = new Exact(record.source_amount);
      const order: Order = { owner, record, worth, held, brought: nothing, isOld: false };
      ledger.freeze(owner.id, keptAs(record.source_coin), held, causeOf(order));
      all.push(order);
      change(order, {});
      return order;
    },
    /** One from before the sandbox opened, of which so much has been exchanged. */
    keep(owner: SandboxUser, facts: SwapOrder, worth: Worth, done: Big) {
      const record = { ...facts, ...names(facts) };
      const held = new Exact(record.source_amount).minus(done);
      const order: Order = { owner, record, worth, held, brought: nothing, isOld: true };
      const brought = done.gt(0) && worth(done, done);
      if (brought) order.brought = brought;
      Object.assign(record, brought && outcomeOf(order));
      if (!isOpen(order)) order.held = nothing.got;
      all.push(order);
      // Several features bring what their people did before.
      all.sort((one, other) => one.record.created_at_timestamp - other.record.created_at_timestamp);
      return order;
    },
    change,
    next,
    /** It costs less than its owner was ready to pay. */
    save(order: Order, amount: Big) {
      giveBack(order, amount);
      change(order, { source_amount: new Exact(order.record.source_amount).minus(amount).toFixed() });
    },
    /** Exchanges a part of an order, or all that is left of it, at the price of now. */
    fill(order: Order, part = order.held) {
      order.cancelNext?.();
      const filled = order.worth(part, exchanged(order));
      if (!filled) return end(order, 'rejected', nobodyTakesIt);
      exchange(order, part, filled);
      if (order.held.gt(0)) return change(order, { status: 'partial_filled' });
      withholdTax(sandbox, order);
      change(order, { status: 'filled', filled_at_timestamp: clock.seconds() });
      order.afterFilled?.();
      for (const listener of listeners) listener(order);
    },
    /** Told of each order that has brought all. */
    onFilled: (listener: (order: Order) => void) => void listeners.push(listener),
    end,
    /** It stays as it is until somebody moves it. */
    hold(order: Order, status: SwapOrderStatus) {
      order.cancelNext?.();
      change(order, { status });
    },
    /** Its owner no longer wants to wait for their price. */
    stop(order: Order) {
      const { order_type, status } = order.record;
      if (status === 'stopping') return;
      if (order_type !== 'limit' || (status !== 'executing' && status !== 'partial_filled'))
        refuse("It's too late to stop this swap.", 'Không thể dừng lệnh swap này nữa.');
      change(order, { status: 'stopping' });
      next(order, STOPPING, () => end(order, 'cancelled'));
    },
  };
});
