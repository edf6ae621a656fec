/*
 * Shows the two ways to trade with others side by side, each with its present price above its
 * button. It reads no order book itself: the price elements do, and show the project's own
 * estimate until the book is loaded.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { VText } from '@/ui/kit/VText';
import { Panel } from '../../pieces/Panel';
import { useArtuvoTranslate } from '../../translator/useArtuvoTranslate';
import { EstimatedBuyPrice, EstimatedSellPrice } from './EstimatedPrices';
import { MarketplaceBuy } from './MarketplaceBuy';
import { MarketplaceSell } from './MarketplaceSell';

/** The project has sold all its NFTs: people buy them from each other. */
export function Marketplace() {
  const t = useArtuvoTranslate();
  return (
    <Panel testID="marketplace">
      <View style={styles.sides}>
        <Side label={t('project.market.buy-from')} price={<EstimatedBuyPrice />} button={<MarketplaceBuy />} />
        <Side label={t('project.market.sell-for')} price={<EstimatedSellPrice />} button={<MarketplaceSell />} />
      </View>
    </Panel>
  );
}

/**
 * Takes the price and the button as elements, so that a change of the book can redraw a price
 * without this layout.
 */
const Side = ({ label, price, button }: { label: string; price: ReactNode; button: ReactNode }) => (
  <View style={styles.side}>
    <View>
      <VText color="text500">{label}</VText>
      {price}
    </View>
    {button}
  </View>
);

const styles = StyleSheet.create({
  sides: { flexDirection: 'row', gap: 16 },
  side: { flex: 1, gap: 12 },
});
