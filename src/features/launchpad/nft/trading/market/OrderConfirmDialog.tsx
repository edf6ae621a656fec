import type { Amount } from '@/core/amounts';
import { translate } from '@/i18n';
import { ConfirmDialog } from '@/ui/classic/ConfirmDialog';
import { useArtuvoTranslate } from '../../translator/useArtuvoTranslate';
import type { NftOrderType } from '../records';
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
  return (
    <ConfirmDialog
      isOpened={isOpen}
      modalSize="md"
      testID="order-confirm-dialog"
      title={title}
      body={
        <OrderSummary
          {...{ type, isLimitOrder, content, quantity, price, totalOrderPrice }}
          note={t(isLimitOrder ? 'project.market.waits-for-price' : 'project.market.at-this-price')}
        />
      }
      confirmText={translate('button_confirm')}
      cancelText={translate('cancel')}
      disableConfirmButton={totalOrderPrice === undefined}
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
