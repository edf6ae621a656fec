/*
 * Lays out the resale market as one box with two sides of equal width, first buying, then selling.
 * Each side pairs an estimated price with the button for that trade. The estimates read the store
 * themselves, so this component passes down nothing but labels and finished elements.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Box } from '@/ui/kit/Box';
import { COLORS } from '@/ui/kit/config/colors';
import { VText } from '@/ui/kit/VText';
import { useArtuvoTranslate } from '../../translator/useArtuvoTranslate';
import { EstimatedBuyPrice, EstimatedSellPrice } from './EstimatedPrices';
import { MarketplaceBuy } from './MarketplaceBuy';
import { MarketplaceSell } from './MarketplaceSell';

/** The project has sold all its NFTs: people buy them from each other. */
export function Marketplace() {
  const t = useArtuvoTranslate();
  return (
    <Box style={styles.box} testID="marketplace">
      <Side label={t('project.market.buy-from')} price={<EstimatedBuyPrice />} button={<MarketplaceBuy />} />
      <Side label={t('project.market.sell-for')} price={<EstimatedSellPrice />} button={<MarketplaceSell />} />
    </Box>
  );
}

/**
 * Price and button come as elements, so both trades share one layout. Label and price sit in a
 * View of their own to escape the gap of 12.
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
  box: {
    flexDirection: 'row',
    gap: 16,
    padding: 16,
    borderWidth: 1,
    borderColor: COLORS.gray200,
    borderRadius: 4,
    backgroundColor: COLORS.white,
  },
  side: { flex: 1, gap: 12 },
});
