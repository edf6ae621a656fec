/*
 * Warns that there is no price, and tells old market data from a price that can't be had.
 */
import { View } from 'react-native';
import { useIsMarketStale } from '@/core/market/staleness';
import { translate } from '@/i18n';
import { Message } from '@/ui/classic/Message';
import { useExpressTrade } from '../VantorixExpressContext';

/** Says why nobody is promised anything for the amount. */
export function NoPrice() {
  const { amount, quote, isQuoteComing } = useExpressTrade();
  const isStale = useIsMarketStale();
  // Written as a negated comparison so that text which is no number, giving NaN, is silent too.
  if (quote || isQuoteComing || !(Number(amount) > 0)) return null;
  return (
    <View role="alert">
      <Message type="warning" message={translate(isStale ? 'swap_old_price' : 'swap_no_price')} />
    </View>
  );
}
