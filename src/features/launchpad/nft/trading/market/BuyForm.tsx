import { useFormikContext } from 'formik';
import { useEffect } from 'react';
import { View } from 'react-native';
import { useSelector } from 'react-redux';
import type { Amount } from '@/core/amounts';
import { VSwitch } from '@/ui/classic/VSwitch';
import { VText } from '@/ui/kit/VText';
import { selectProjectNftName } from '../../store/projectSlice';
import { useArtuvoTranslate } from '../../translator/useArtuvoTranslate';
import { EstimatedBuyPrice } from './EstimatedPrices';
import type { MarketFormValues } from './formValues';
import { PriceField } from './PriceField';
import { QuantityField } from './QuantityField';
import { TotalPrice } from './TotalPrice';
import { totalOf } from './totalOf';
import { UsdtAtHand } from './UsdtAtHand';

interface BuyFormProps {
  /** At a price of one's own, instead of what stands on offer. */
  isLimitOrder: boolean;
  setIsLimitOrder(isLimitOrder: boolean): void;
  /** What the quantity costs on offer; nothing until that is known. */
  estimatedPrice: Amount | undefined;
  onChange?(values: MarketFormValues): void;
  /** How many NFTs stand on offer; nothing until that is known. */
  orderBookTotal: Amount | undefined;
}

/** How many NFTs to buy from others. */
export function BuyForm({ isLimitOrder, setIsLimitOrder, estimatedPrice, onChange, orderBookTotal }: BuyFormProps) {
  const t = useArtuvoTranslate();
  const nftName = useSelector(selectProjectNftName);
  const { values, validateForm } = useFormikContext<MarketFormValues>();
  useEffect(() => onChange?.(values), [values]);
  // Without its field the price has no rule either.
  useEffect(() => void validateForm(), [isLimitOrder]);
  const total = isLimitOrder ? totalOf(values) : estimatedPrice;
  return (
    <View style={{ gap: 16 }}>
      <View style={{ flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 16 }}>
        <VText>{t('project.market.buy-dialog.own-price')}</VText>
        <VSwitch
          testID="limit-order"
          accessibilityLabel={t('project.market.buy-dialog.own-price')}
          value={isLimitOrder}
          onValueChange={setIsLimitOrder}
        />
      </View>
      <QuantityField
        label={t('project.order-book.amount-nfts')}
        remainingQuantity={isLimitOrder ? undefined : orderBookTotal}
        nftName={nftName}
      />
      {isLimitOrder && <PriceField />}
      <VText color="text500">
        {t('project.market.buy-from')} <EstimatedBuyPrice />
      </VText>
      <TotalPrice label={t('project.market.buy-dialog.total-order-price')} total={total}>
        <UsdtAtHand needed={total} />
      </TotalPrice>
    </View>
  );
}
