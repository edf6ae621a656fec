/*
 * Shows one warning while the quote's status is "unavailable", and nothing otherwise. The pair and
 * the age of the prices are looked at first; if neither explains it, `AmountThatWorks` looks for
 * the reason in the amount.
 */
import { View } from 'react-native';
import { useSelector } from 'react-redux';
import { useIsMarketStale } from '@/core/market/staleness';
import { translate } from '@/i18n';
import { Message } from '@/ui/classic/Message';
import { selectSwapQuoteStatus } from '../state/selectors';
import { AmountThatWorks } from './AmountThatWorks';
import { useIsPairSupported } from './useIsPairSupported';

/** Says why nobody is promised anything for the amount. */
export function NoQuote() {
  const isMissing = useSelector(selectSwapQuoteStatus) === 'unavailable';
  const isSupported = useIsPairSupported();
  const isStale = useIsMarketStale();
  // The order counts: no fresh price or other amount helps a pair that is not supported, and
  // advice on amounts would be calculated from the old prices.
  const reason = () => {
    if (!isSupported) return 'pair_not_supported_introduction';
    return isStale ? 'swap_old_price' : undefined;
  };
  const known = isMissing ? reason() : undefined;
  // The live region stays even when empty, as screen readers announce changes within a region that
  // is already there.
  return (
    <View aria-live="polite">
      {isMissing && (
        <View testID="swap-no-quote" style={{ marginTop: 12 }}>
          {known ? <Message type="warning" message={translate(known)} /> : <AmountThatWorks />}
        </View>
      )}
    </View>
  );
}
