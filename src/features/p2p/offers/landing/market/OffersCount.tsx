import { displayCurrency, formatUniAmount } from '@/core/amounts';
import { translate } from '@/i18n';
import { VText } from '@/ui/kit/VText';
import { useOffersFound } from '../../best-offers/useOffersFound';
import { EVERYWHERE } from '../../filters/marketTypes';
import type { BoardProps } from './board';

/** How many offers one can choose from. */
export function OffersCount({ market }: Pick<BoardProps, 'market'>) {
  const { count, search } = useOffersFound(market);
  if (!count) return null;
  const { amount, currency = market.coin } = search?.answered ?? {};
  const sought = formatUniAmount(amount, currency, { unitFormat: 'unit', stripInsignificantZeros: true });
  const found = translate(search ? 'market_offers_for' : 'market_offers', { count, amount: sought });
  // An amount of money is looked for in that money alone, whatever countries were asked for.
  const isNarrowed = search?.answered.currency && search.answered.countryCode === EVERYWHERE;
  return (
    <VText type="l4" color="text500">
      {isNarrowed ? `${found} · ${translate('market_only_currency', { currency: displayCurrency(currency) })}` : found}
    </VText>
  );
}
