/** What the exchange tells of the charges that a user pays or is paid. */
import { select } from 'typed-redux-saga';
import { selectUserId } from '@/core/session';
import { hearUntil, type SocketMessage } from '@/core/socket';
import type { MerchantCharge } from '../payment/records';

export { withNews } from './withNews';

/** Hears of each that is new or stands differently now, until the routine is cancelled. */
export function* followCharges(hear: (charge: MerchantCharge) => Generator) {
  yield* hearUntil<{ merchant_charge: MerchantCharge }>(() => false, {
    channel: `${yield* select(selectUserId)}:merchant_charges`,
    event: 'updated',
    callback: ({ merchant_charge }: SocketMessage<{ merchant_charge: MerchantCharge }>) => hear(merchant_charge),
  });
}
