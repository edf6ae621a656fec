import { useState } from 'react';
import { View } from 'react-native';
import { useSelector } from 'react-redux';
import { type Amount, formatCurrency } from '@/core/amounts';
import { worseBy } from '@/core/market/worseBy';
import { translate } from '@/i18n';
import { ConfirmDialog } from '@/ui/classic/ConfirmDialog';
import { PriceConsent } from '@/ui/shared/PriceConsent';
import { useArtuvoTranslate } from '../../translator/useArtuvoTranslate';
import { selectIsOrderBookLoaded } from '../book/orderBookSlice';
import type { NftOrderType } from '../records';
import { useBestPrice } from './EstimatedPrices';
import type { MarketFormValues } from './formValues';
import { OrderSummary } from './OrderSummary';
import { totalOf } from './totalOf';

/** What is placed when somebody confirms. */
export interface ConfirmedOrder {
  quantity: Amount;
  price: Amount;
  /** In USDT. */
  totalOrderPrice: Amount;
}

interface OrderConfirmDialogProps<Result> {
  title: string;
  type: NftOrderType;
  isOpen: boolean;
  /** At the price for one NFT. Else the price is that of all of them. */
  isLimitOrder: boolean;
  onClose(): void;
  /** The project. */
  content: string;
  values: Partial<MarketFormValues>;
  /** What it gives says whether the order was placed. Whoever places it also says why not. */
  onConfirm(order: ConfirmedOrder): Promise<Result>;
  onSuccess?(result: Result): void;
}

/** In per cent. Nearer than that the price may have moved while somebody typed. */
const FAR_FROM_MARKET = 2;

/** What comes of an order, before it is placed. It can't be left while that is under way. */
export function OrderConfirmDialog<Result>({
  title,
  type,
  isOpen,
  isLimitOrder,
  onClose,
  content,
  values,
  onConfirm,
  onSuccess,
}: OrderConfirmDialogProps<Result>) {
  const t = useArtuvoTranslate();
  const { quantity = '', price = '' } = values;
  const totalOrderPrice = isLimitOrder ? totalOf(values) : values.price;
  const bestPrice = useBestPrice(type);
  const loss = isLimitOrder ? worseBy(type, price, bestPrice) : undefined;
  const isFar = loss !== undefined && loss >= FAR_FROM_MARKET;
  // As long as nobody knows who buys and who sells, it may be taken too: nobody may count on cancelling it.
  const mayBeTaken = !useSelector(selectIsOrderBookLoaded) || loss !== undefined || Number(price) === Number(bestPrice);
  /** The price that somebody said yes to, and no other. */
  const [acceptedPrice, setAcceptedPrice] = useState<Amount>();
  const isAccepted = isFar && acceptedPrice === price;
  const noteOfLimit = mayBeTaken ? 'project.market.taken-at-once' : 'project.market.waits-for-price';
  return (
    <ConfirmDialog
      isOpened={isOpen}
      modalSize="md"
      testID="order-confirm-dialog"
      title={title}
      body={
        <View style={{ gap: 16 }}>
          <OrderSummary
            {...{ type, isLimitOrder, content, quantity, price, totalOrderPrice }}
            note={t(isLimitOrder ? noteOfLimit : 'project.market.at-this-price')}
          />
          {isFar && (
            <PriceConsent
              warning={t(`project.market.${type}-worse`, { percent: formatCurrency(loss, 0) })}
              consent={t('project.market.accept-worse')}
              isGiven={isAccepted}
              onChange={isGiven => setAcceptedPrice(isGiven ? price : undefined)}
            />
          )}
        </View>
      }
      confirmText={translate('button_confirm')}
      cancelText={translate('cancel')}
      disableConfirmButton={totalOrderPrice === undefined || (isFar && !isAccepted)}
      onClose={onClose}
      onConfirm={async () => {
        if (totalOrderPrice === undefined) return;
        const result = await onConfirm({ quantity, price, totalOrderPrice });
        if (!result) return;
        onSuccess?.(result);
        onClose();
      }}
    />
  );
}
