import type { Amount } from '@/core/amounts';
import { translate } from '@/i18n';
import type { LozengeVariant } from '@/ui/base/props';
import type { AmmPosition, AmmPositionStatus } from '../records';
import { isInRange } from '../tick-maths';

/** A position whose range the price has left is in its pool, but earns nothing. */
type ShownStatus = AmmPositionStatus | 'inactive';

const variants: Record<ShownStatus, LozengeVariant> = {
  awaiting: 'warning-light',
  starting: 'warning-light',
  started: 'success-light',
  stopping: 'warning-light',
  verifying: 'warning-light',
  stopped: 'success-light',
  aborted: 'danger-light',
  inactive: 'danger-light',
};

/** None for a status that this app does not know yet. */
export const getLiquidityStatusVariant = (status: string): LozengeVariant | undefined =>
  Object.hasOwn(variants, status) ? variants[status as ShownStatus] : undefined;

/** Only the live price tells: until it is known, nobody reads that a position earns. */
export const isEarning = (position: AmmPosition, price: Amount | undefined) =>
  position.status === 'started' && price !== undefined && isInRange(position, price);

/** Nothing as long as only the price is missing to tell. */
export function shownStatus(position: AmmPosition, price: Amount | undefined): ShownStatus | undefined {
  if (position.status !== 'started' || isEarning(position, price)) return position.status;
  return price === undefined ? undefined : 'inactive';
}

const titles = {
  awaiting: 'processing_position_title',
  starting: 'processing_position_title',
  started: 'started_position_title',
  stopping: 'stopping_position_title',
  verifying: 'stopping_position_title',
  stopped: 'stopped_position_title',
  aborted: 'aborted_position_title',
} as const;

export const getPositionTitle = ({ status, pool_name }: Pick<AmmPosition, 'status' | 'pool_name'>) =>
  Object.hasOwn(titles, status) ? translate(titles[status], { pool_name }) : '';

/** Money is still in the pool, or on its way there or back. */
export const isRunning = ({ status }: AmmPosition) => status !== 'stopped' && status !== 'aborted';

/** Where the coins of a position are. Until it has started, they can still come back whole. */
export function placeOfCoins(position: AmmPosition) {
  if (!isRunning(position)) return translate('amm_position_returned');
  const isOnTheWay = position.status === 'awaiting' || position.status === 'starting';
  return translate(isOnTheWay ? 'pool_leaves_wallet' : 'amm_position_in_pool');
}
