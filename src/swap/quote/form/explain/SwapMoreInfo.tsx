/*
 * Explains a ready quote in a card that folds: price impact, fee, a note that the price may move,
 * and the routes. What appears follows from swapKind and the order type, and the same kind goes
 * into estimatedFee, so that the fee and its label belong together.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { translate } from '@/i18n';
import { AccordionItem } from '@/ui/base/AccordionItem';
import { COLORS } from '@/ui/kit/config/colors';
import { VText } from '@/ui/kit/VText';
import { selectSwapFormState, selectSwapQuoteStatus } from '../state/selectors';
import { ExplainLine } from './ExplainLine';
import { estimatedFee } from './estimatedFee';
import { PriceImpactV2 } from './PriceImpactV2';
import { PriceMayMove } from './PriceMayMove';
import { SwapRoutesContainer } from './SwapRoutes';
import { swapKind } from './swapKind';

/** What the quote is made of: its cost, what the amount does to the price, and the way that it goes. */
export function SwapMoreInfo() {
  // Sits above the early return, so the card stays folded or open as the user left it when a quote
  // goes and comes back.
  const [isOpen, setOpen] = useState(true);
  const hasQuote = useSelector(selectSwapQuoteStatus) === 'ready';
  const { sourceCoin, destinationCoin, priceImpact, ...form } = useSelector(selectSwapFormState);
  const { sourceAmount } = form.inputValues;
  // Besides avoiding an empty card, these checks narrow the coins and the amount to the values
  // that estimatedFee is given below.
  if (!hasQuote || !sourceCoin || !destinationCoin || !sourceAmount) return null;
  // Only 'amm' goes on to show routes; 'ammLimit' changes the label of the fee instead.
  const kind = swapKind(form);
  const fee = estimatedFee({ ...form, kind, sourceCoin, destinationCoin, sourceAmount });
  return (
    <View testID="swap-more-info-block" style={styles.card}>
      <AccordionItem
        isSmall
        testID="swap-more-info"
        isOpen={isOpen}
        onToggle={() => setOpen(!isOpen)}
        title={<VText type="h6">{translate('more_information')}</VText>}
      >
        {priceImpact ? <PriceImpactV2 priceImpact={priceImpact} /> : null}
        <ExplainLine testID="estimated-fee" label={translate(kind === 'ammLimit' ? 'fee' : 'swap_fee_inside')}>
          {fee}
        </ExplainLine>
        {form.orderType === 'market' && <PriceMayMove />}
        {kind === 'amm' && <SwapRoutesContainer />}
      </AccordionItem>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { marginBottom: 12, paddingHorizontal: 16, borderRadius: 4, backgroundColor: COLORS.white },
});
