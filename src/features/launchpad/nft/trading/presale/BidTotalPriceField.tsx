import { useFormikContext } from 'formik';
import { useSelector } from 'react-redux';
import { divide, multiply, withPrecision } from '@/core/amounts';
import { selectProjectPrice } from '../../store/projectSlice';
import { useArtuvoTranslate } from '../../translator/useArtuvoTranslate';
import { MarketField } from '../market/MarketField';
import type { BidFormValues } from './BidForm';
import { usePricePerNFT } from './usePricePerNFT';

/** For those who know how much they want to invest: it buys as many whole NFTs as that pays for. */
export function BidTotalPriceField() {
  const t = useArtuvoTranslate();
  const price = usePricePerNFT(useSelector(selectProjectPrice));
  const { values, setFieldValue, setValues } = useFormikContext<BidFormValues>();
  return (
    <MarketField
      name="totalOrderPrice"
      label={`${t('project.market.buy-dialog.total-order-price')} (USDT)`}
      precision={2}
      onChangeText={totalOrderPrice => {
        const quantity = withPrecision(divide(totalOrderPrice, price), 0);
        void setValues({ quantity: quantity || '', totalOrderPrice });
      }}
      // What is left over is not paid.
      onBlur={() => values.quantity && void setFieldValue('totalOrderPrice', multiply(values.quantity, price))}
    />
  );
}
