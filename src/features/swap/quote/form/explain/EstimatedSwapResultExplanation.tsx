/*
 * Explains a quoted result in a bottom sheet: a notice that depends on the order type, the fee,
 * and the routes if the pools fill the order at once. The quote comes from the caller, while the
 * analytics event sent on opening reads the form state itself.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { sendEventLog } from '@/core/analytics';
import { getState } from '@/core/store';
import { translate } from '@/i18n';
import { isTestEnv } from '@/platform/target';
import { useSheet } from '@/ui/base/modal/useSheet';
import { BottomSheet } from '@/ui/kit/BottomSheet';
import { VText } from '@/ui/kit/VText';
import { formattedPriceImpactPercentage } from '../../priceImpactText';
import { selectSwapFormState } from '../state/selectors';
import { EstimatedSwapFee } from './EstimatedSwapFee';
import { SwapRoutesContainer } from './SwapRoutes';
import type { ShownQuote } from './useShownQuote';

interface Props {
  quote: ShownQuote;
  onClose(): void;
}

function sayThatItWasRead() {
  // Taken from the store because the event needs the destination amount, which the shown quote
  // does not carry.
  const { inputValues, priceImpact, sourceCoin, destinationCoin } = selectSwapFormState(getState());
  // An impact of zero, or none, is sent as it is; any other is formatted first.
  sendEventLog('swap_view_show_fee_dialog', {
    source_amount: inputValues.sourceAmount,
    destination_amount: inputValues.destinationAmount,
    price_impact_percentage: priceImpact ? formattedPriceImpactPercentage(priceImpact) : priceImpact,
    coin_pair: `${sourceCoin}_${destinationCoin}`,
  });
}

/** What the amount that a swap brings is made of. It is drawn as long as it is open. */
export function EstimatedSwapResultExplanation({ quote, onClose }: Props) {
  // Runs once per mount. The caller has to unmount the sheet on closing, or the next opening would
  // not be logged.
  useEffect(sayThatItWasRead, []);
  return (
    <BottomSheet
      ref={useSheet(true)}
      testID="estimate-explained"
      title={translate('more_information')}
      scroll
      animation={!isTestEnv}
      onClose={onClose}
    >
      <View style={styles.body}>
        {/* At the user's own price the market's moves change nothing. */}
        <VText>
          {translate(quote.orderType === 'limit' ? 'swap_limit_estimate_explanation' : 'destination_amount_notice')}
        </VText>
        <EstimatedSwapFee quote={quote} />
        {quote.kind === 'amm' && <SwapRoutesContainer {...quote} />}
      </View>
    </BottomSheet>
  );
}

const styles = StyleSheet.create({ body: { gap: 16 } });
