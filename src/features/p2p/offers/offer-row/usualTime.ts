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

/** How long trades with an offer usually take. */
export function usualTime({
  trade_completion_time: seconds,
  ...offer
}: Partial<Pick<OfferRecord, 'offer_type' | 'payment_method' | 'trade_completion_time'>>) {
  if (isInstant(offer)) return translate('offer_instant');
  return typeof seconds === 'number' ? translate('offer_usually', { time: roughTime(seconds) }) : undefined;
}
