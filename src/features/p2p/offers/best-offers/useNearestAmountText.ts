/*
 * Words a hint for the last answered search. It looks through the public offers list for the same
 * coin, side and country, takes the nearest amount found there, and prefers a larger one to a
 * smaller one before it settles for saying that there are no offers.
 */
import { useSelector } from 'react-redux';
import { formatUniAmount } from '@/core/amounts';
import type { Amount } from '@/core/market/records';
import { useCurrentUser } from '@/core/session';
import type { RootState } from '@/core/store';
import { translate } from '@/i18n';
import { selectOffersList } from '../offers-list';
import { nearestAmount } from './nearestAmount';
import { selectQuickTrade } from './slice';

/** For an amount that nobody takes: what somebody would take. */
export function useNearestAmountText() {
  const { answered } = useSelector(selectQuickTrade);
  // The defaults let the list selector run before any search is answered, because hooks have to be
  // called ahead of the early return.
  const { offerType = 'sell', coinCurrency: coin, countryCode } = answered ?? {};
  const { front = [] } = useSelector((state: RootState) =>
    selectOffersList(state, { offerScope: 'public', offerType, coin, countryCode }),
  );
  const reader = useCurrentUser()?.id;
  if (!answered) return undefined;
  const { orMore, orLess } = nearestAmount(answered, front, reader) ?? {};
  // Only the larger amount is rounded up: at two decimals, a minimum of 10.004 shown as 10 would
  // be too little.
  const text = (value: Amount, roundUp = false) =>
    formatUniAmount(value, answered.currency ?? answered.coinCurrency, {
      unitFormat: 'unit',
      stripInsignificantZeros: true,
      roundUp,
    });
  const amount = text(answered.amount);
  if (orMore) return translate('quick_try_more', { amount, near: text(orMore, true) });
  if (orLess) return translate('quick_try_less', { amount, near: text(orLess) });
  return answered.offline === false ? translate('offers_none_online') : translate('quick_no_offers', { amount });
}
