import { translate } from '@/i18n';
import { isInstant } from '../offerKind';
import type { OfferRecord } from '../records';

/** How long something takes, without seconds: nobody can count on them. */
export function roughTime(seconds: number) {
  const minutes = Math.max(Math.round(seconds / 60), 1);
  return minutes < 90
    ? translate('short_minutes', { count: minutes })
    : translate('short_hours', { count: Math.round(minutes / 60) });
}

type Timed = Partial<Pick<OfferRecord, 'offer_type' | 'payment_method' | 'trade_completion_time'>>;

/**
 * How long trades with the owner usually take, in seconds. That tells nothing of a trade between wallets: it is done in
 * seconds, or waits for the buyer's money.
 */
export const usualSeconds = ({ payment_method, trade_completion_time }: Timed) =>
  payment_method === 'fiat_wallet' ? null : (trade_completion_time ?? null);

/** The same in words, for where a label says what it is. Nothing when it isn't known. */
export function tradeTime(offer: Timed) {
  if (isInstant(offer)) return translate('offer_instant');
  const seconds = usualSeconds(offer);
  return seconds === null ? undefined : roughTime(seconds);
}

/** … and for where there is none. */
export function usualTime(offer: Timed) {
  const time = tradeTime(offer);
  return time === undefined || isInstant(offer) ? time : translate('offer_usually', { time });
}
