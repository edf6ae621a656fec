/*
 * Shows a quote's price impact as an explained line. The number is first sorted into a band, and
 * the band then decides both the wording and the colour, so the two cannot disagree.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { inPercent, translate } from '@/i18n';
import { InfoPopup } from '@/ui/classic/InfoPopup';
import { VText } from '@/ui/kit/VText';
import { priceImpactBand } from '../../priceImpactBand';
import { formattedPriceImpactPercentage } from '../../priceImpactText';
import { ExplainLine } from './ExplainLine';

/**
 * Has one entry for each band that priceImpactBand returns; a new band needs a colour here.
 */
const COLOR = { low: 'success', raised: 'warning', high: 'danger' } as const;

/** How far the amount itself moves its price. */
export const PriceImpactV2 = memo(function PriceImpactV2({ priceImpact }: { priceImpact: number }) {
  // A low impact gets the neutral label in green tones; raised and high share the warning label
  // and differ by colour alone.
  const band = priceImpactBand(priceImpact);
  return (
    <ExplainLine
      testID="swap-price-impact-v2"
      label={
        <View style={styles.label}>
          <VText color="text500">{translate(band === 'low' ? 'price_impact' : 'price_impact_warning')}</VText>
          <InfoPopup message={translate('price_impact_explanation')} iconProps={{ size: 14 }} />
        </View>
      }
    >
      <VText bold color={COLOR[band]} align="right">
        {inPercent(formattedPriceImpactPercentage(priceImpact))}
      </VText>
    </ExplainLine>
  );
});

const styles = StyleSheet.create({ label: { flexDirection: 'row', alignItems: 'center', gap: 4 } });
