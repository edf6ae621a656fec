/*
 * Lays out the fields of a sell order and must stand inside a Formik form that holds `quantity`
 * and `price`. The quantity is checked against the available balance of the project's NFT, the
 * price against the least price. The total isn't a field: it is worked out anew from the form's
 * values on each render.
 */
import { useFormikContext } from 'formik';
import { useEffect } from 'react';
import { View } from 'react-native';
import { useSelector } from 'react-redux';
import { useAvailableCoinBalance } from '@/core/accounts';
import { VText } from '@/ui/kit/VText';
import { selectProjectNftName } from '../../store/projectSlice';
import { useArtuvoTranslate } from '../../translator/useArtuvoTranslate';
import { EstimatedSellPrice, useBestPrice } from './EstimatedPrices';
import type { MarketFormValues } from './formValues';
import { PriceField } from './PriceField';
import { QuantityField } from './QuantityField';
import { TotalPrice } from './TotalPrice';
import { totalOf } from './totalOf';

/** How many of one's NFTs to sell, and for how much. */
export function SellForm() {
  const t = useArtuvoTranslate();
  const nftName = useSelector(selectProjectNftName);
  const { values, touched, setFieldValue } = useFormikContext<MarketFormValues>();
  const bestPrice = useBestPrice('sell');
  // Most want today's price: it stands there already.
  useEffect(() => {
    // Runs once, when the form mounts, so a market that moves later doesn't overwrite what
    // somebody is typing. Without a best price at that moment the field is left as it is.
    if (!touched.price && bestPrice) void setFieldValue('price', bestPrice);
  }, []);
  return (
    <View style={{ gap: 16 }}>
      <QuantityField
        label={t('project.order-book.amount-nfts')}
        remainingQuantity={useAvailableCoinBalance(nftName)}
        nftName={nftName}
      />
      <PriceField />
      <VText color="text500">
        {t('project.market.sell-for')} <EstimatedSellPrice />
      </VText>
      <TotalPrice label={t('project.market.sell-dialog.total-order-price')} total={totalOf(values)} />
    </View>
  );
}
