/** What the exchange tells of the charges that a user pays or is paid. */
import { put, select } from 'typed-redux-saga';
import { selectUserAllowedPaymentGatewayFeatures, selectUserId } from '@/core/session';
import { reloadUser } from '@/core/session/actions';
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

/** With the first payment that is theirs somebody may see their payments: from then on the menus lead there. */
export function* showOwnPayments() {
  const rights = yield* select(selectUserAllowedPaymentGatewayFeatures);
  if (!rights?.includes('view_payment')) yield* put(reloadUser({ hideLoading: true }));
}
