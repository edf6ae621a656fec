import type { Amount } from '@/core/market/records';
import type { TradeWithRole } from '../records';

/**
 * Until when something has to happen, in ms since the epoch. The servers say how many seconds were left when they
 * answered: counted from any later moment, each redraw would give the buyer time that does not exist.
 */
const endOf = (secondsLeft: Amount | null | undefined, { known_at }: TradeWithRole) =>
  secondsLeft === undefined || secondsLeft === null || known_at === undefined
    ? undefined
    : known_at + Number(secondsLeft) * 1000;

/** Until when a buyer can say that they have paid, also where nobody may pay any more. */
export const sayingPaidDeadline = (one: TradeWithRole) => endOf(one.trade.payment_seconds_to_deadline, one);
/** Where nobody may pay, there is nothing to hurry for. */
export const paymentDeadline = (one: TradeWithRole) =>
  one.trade.is_payment_stopped ? undefined : sayingPaidDeadline(one);
export const pickingDeadline = (one: TradeWithRole) => endOf(one.trade.picking_seconds_to_deadline, one);
/** When the buyer said that the money is sent, by this device's clock. */
export const paymentMoment = ({ known_at, trade: { paid_at, seconds_since_paid } }: TradeWithRole) =>
  known_at === undefined || seconds_since_paid === undefined ? paid_at : known_at - seconds_since_paid * 1000;
/** When the buyer's coin leaves for an address outside. */
export const deliveryTime = (one: TradeWithRole) => endOf(one.coin_withdrawal?.seconds_to_scheduled, one);
