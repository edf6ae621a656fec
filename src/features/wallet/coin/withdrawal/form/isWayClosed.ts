import { isCoinRestricted } from '../../../dashboard/networks';
import type { Sending } from './sendingOf';

/** Whether nothing that is typed could help: the network is closed, or there is no partner to send to. */
export const isWayClosed = (
  { coinCurrency, withdrawalType, selectedCoinLayer }: Sending,
  derivativePartner: string | null,
) =>
  (withdrawalType === 'derivative_withdrawal' && !derivativePartner) ||
  isCoinRestricted(coinCurrency, 'withdrawal', selectedCoinLayer);
