/*
 * Shows how far the traded amount moves its own price, as a coloured percentage with an
 * explanation to open. The raw impact picks colour and label, while worsePrice turns it into the
 * percentage for the reader's side.
 */
import { StyleSheet, View } from 'react-native';
import { formattedPriceImpactPercentage, priceImpactBand, worsePrice } from '@/features/swap/quote';
import { inPercent, translate, withColon } from '@/i18n';
import { isWeb } from '@/platform/target';
import { InfoPopup } from '@/ui/classic/InfoPopup';
import { useLgScreen } from '@/ui/kit/config/screens';
import { VText } from '@/ui/kit/VText';
import { useGeneration } from '../../../offers/offer-row';
import type { OfferType } from '../../../offers/records';

/**
 * The keys are the bands that priceImpactBand returns, so a new band needs a colour here. Below
 * 0.01 is 'low', from 0.01 'raised', and from 0.1, or when unknown, 'high'.
 */
const COLOR = { low: 'green500', raised: 'orange500', high: 'red500' } as const;

/** How much worse the amount itself makes its price. */
export function PriceImpactOffer({ tradeType, priceImpact }: { tradeType: OfferType; priceImpact: number }) {
  const isNewest = useGeneration() === 'v2.1';
  const isWide = useLgScreen() && isWeb;
  const type = isNewest && isWide ? 'l3' : 'l4';
  const band = priceImpactBand(priceImpact);
  return (
    <View testID="price-impact" style={styles.row}>
      <VText type={type} color={isNewest ? 'text500' : 'text600'}>
        {withColon(translate(band === 'low' ? 'price_impact' : 'price_impact_warning'))}
      </VText>
      <VText type={type} bold={!isNewest} color={COLOR[band]}>
        {inPercent(formattedPriceImpactPercentage(worsePrice(tradeType, priceImpact)))}
      </VText>
      <InfoPopup message={translate('price_impact_explanation')} iconProps={{ size: 14 }} />
    </View>
  );
}

const styles = StyleSheet.create({ row: { flexDirection: 'row', alignItems: 'center', gap: 4 } });
