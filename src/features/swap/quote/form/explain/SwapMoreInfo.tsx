/*
 * Draws the foldable details of the current quote. The outer component fetches the quote and draws
 * nothing without one; the inner one picks the lines that apply. Slippage is offered for market
 * orders only, and routes for swaps that the pools fill at once.
 */
import { memo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { translate } from '@/i18n';
import { AccordionItem } from '@/ui/base/AccordionItem';
import { COLORS } from '@/ui/kit/config/colors';
import { VText } from '@/ui/kit/VText';
import { EstimatedSwapFee } from './EstimatedSwapFee';
import { PriceImpactV2 } from './PriceImpactV2';
import { PriceMayMove } from './PriceMayMove';
import { SwapRoutesContainer } from './SwapRoutes';
import { type ShownQuote, useShownQuote } from './useShownQuote';

/** What the quote is made of: its cost, what the amount does to the price, and the way that it goes. */
export function SwapMoreInfo() {
  const quote = useShownQuote();
  return quote ? <SwapMoreInfoView quote={quote} /> : null;
}

/**
 * Skips the redraw while the quote is the same object, as it is while the next one is awaited.
 */
const SwapMoreInfoView = memo(function SwapMoreInfoView({ quote }: { quote: ShownQuote }) {
  // Starts unfolded. A user's folding is lost when the quote disappears, since that unmounts this
  // component.
  const [isOpen, setOpen] = useState(true);
  return (
    <View testID="swap-more-info-block" style={styles.card}>
      <AccordionItem
        isSmall
        testID="swap-more-info"
        isOpen={isOpen}
        onToggle={() => setOpen(!isOpen)}
        title={<VText type="h6">{translate('more_information')}</VText>}
      >
        {quote.priceImpact ? <PriceImpactV2 priceImpact={quote.priceImpact} /> : null}
        <EstimatedSwapFee quote={quote} />
        {quote.orderType === 'market' && <PriceMayMove />}
        {quote.kind === 'amm' && <SwapRoutesContainer {...quote} />}
      </AccordionItem>
    </View>
  );
});

const styles = StyleSheet.create({
  card: { marginBottom: 12, paddingHorizontal: 16, borderRadius: 4, backgroundColor: COLORS.white },
});
