/*
 * Tells how many offers were found, and for which amount if there was a search. Nothing is drawn
 * while the count is unknown or zero.
 */
import { formatUniAmount } from '@/core/amounts';
import { translate } from '@/i18n';
import { VText } from '@/ui/kit/VText';
import { useOffersFound } from '../../quick-trade/useOffersFound';
import type { BoardProps } from './board';

/** How many offers one can choose from. */
export function OffersCount({ market }: Pick<BoardProps, 'market'>) {
  const { count, search } = useOffersFound(market);
  if (!count) return null;
  const { amount, currency = market.coin } = search?.answered ?? {};
  const sought = formatUniAmount(amount, currency, { unitFormat: 'unit', stripInsignificantZeros: true });
  // One offer without a search uses market_offer, twelve with a search use market_offers_for.
  return (
    <VText type="l4" color="text500">
      {translate(`market_offer${count === 1 ? '' : 's'}${search ? '_for' : ''}`, { count, amount: sought })}
    </VText>
  );
}
