import { divide, formatFiatAmount, multiply } from '@/core/amounts';
import { useServerEnv } from '@/core/env';
import { VText } from '@/ui/kit/VText';
import { usePricePerCoin } from '../offer-price';
import type { OfferRecord } from '../records';

/** A price of another country in the reader's own money: offers in many currencies can only be compared so. */
export function InReadersMoney({ offer }: { offer: OfferRecord }) {
  const own = useServerEnv('current_currency', '').toUpperCase();
  const rates = useServerEnv('currency_rates', {});
  const price = usePricePerCoin(offer);
  const [theirs, ours] = [rates[offer.currency.toUpperCase()], rates[own]];
  if (own === offer.currency.toUpperCase() || !theirs || !ours || !(price > 0)) return null;
  const worth = formatFiatAmount(multiply(divide(price, theirs), ours), own, {
    coinCurrency: offer.coin_currency,
    unitFormat: 'unit',
  });
  return (
    <VText type="l5" color="text500">
      {`≈ ${worth}`}
    </VText>
  );
}
