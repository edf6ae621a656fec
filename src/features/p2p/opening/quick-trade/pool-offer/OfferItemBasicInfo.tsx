/*
 * Shows the price of one coin from the pools in three looks, one for each generation of the
 * screens. They share their props but not what they draw: the classic look can add the payment,
 * and the newer two mark the offer as the exchange's own.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { getSymbolByFiat } from '@/core/amounts';
import { translate } from '@/i18n';
import { AutoWrappedInlineList } from '@/ui/classic/AutoWrappedInlineList';
import { Box } from '@/ui/kit/Box';
import { Status } from '@/ui/kit/Status';
import { VText } from '@/ui/kit/VText';
import { inGenerations, OfferPrice, OfferPriceWrapper } from '../../../offers/offer-row';
import type { OfferType } from '../../../offers/records';
import { PaymentInfo } from './PaymentInfo';

interface OfferItemBasicInfoProps {
  isMdScreen: boolean;
  tradeType: OfferType;
  fiatCurrency: string;
  coinCurrency: string;
  formattedPrice: string;
}

/**
 * Has the payment behind the price from the medium width on, just where AmmSwapOfferItem leaves it
 * out of the facts. Change the two conditions together.
 */
const Classic = memo(function Classic({ isMdScreen, ...price }: OfferItemBasicInfoProps) {
  return (
    <AutoWrappedInlineList itemHorizontalSpacing="xs" itemVerticalSpacing="xs">
      <OfferPrice {...price} />
      {isMdScreen && <PaymentInfo isMdScreen tradeType={price.tradeType} fiatCurrency={price.fiatCurrency} />}
    </AutoWrappedInlineList>
  );
});

/**
 * isMdScreen is taken out under another name so that it does not travel on to the price in
 * ammOptions.
 */
const V2 = memo(function V2({ isMdScreen: _, ...ammOptions }: OfferItemBasicInfoProps) {
  return (
    <View style={styles.row}>
      <OfferPriceWrapper ammOptions={ammOptions} hiddenSuffix symbolFiat={getSymbolByFiat(ammOptions.fiatCurrency)} />
      <Status type="running" text={translate('quick_our_offer')} />
    </View>
  );
});

/**
 * Price and currency are separate texts of different sizes, so onBaseline comes after row in the
 * styles and replaces its centring.
 */
const V2Point1 = memo(function V2Point1({ fiatCurrency, formattedPrice }: OfferItemBasicInfoProps) {
  return (
    <View style={[styles.row, styles.onBaseline]}>
      <VText type="h4">{formattedPrice}</VText>
      <VText type="l4" color="text500">
        {fiatCurrency}
      </VText>
      <Box paddingHorizontal="2x" backgroundColor="lightPurple900">
        <VText type="l5" color="purple">
          {translate('quick_our_offer')}
        </VText>
      </Box>
    </View>
  );
});

/** What one coin costs from the exchange itself. */
export const OfferItemBasicInfo = inGenerations('OfferItemBasicInfo', { classic: Classic, v2: V2, 'v2.1': V2Point1 });

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 8 },
  onBaseline: { alignItems: 'baseline' },
});
