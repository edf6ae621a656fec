/*
 * Asks before an order is cancelled, and reports what came of it. Confirming dispatches
 * `cancelOrder` with the order's `ref`, and the outcome arrives through one of two callbacks.
 * Success shows a notice and then tells the parent, while failure shows the error and leaves the
 * dialog open for another try. Whether it is open is up to the parent: `onClose` only asks for it.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { formatCoinAmount, formatUniAmount } from '@/core/amounts';
import { noticeError, noticeSuccess } from '@/core/toast';
import type { SwapOrder } from '@/features/swap/orders/records';
import { translate, withColon } from '@/i18n';
import { ConfirmDialog } from '@/ui/classic/ConfirmDialog';
import { VText } from '@/ui/kit/VText';
import { Fact, Facts } from '@/ui/shared/Facts';
import { selectProjectNftName } from '../../store/projectSlice';
import { useArtuvoTranslate } from '../../translator/useArtuvoTranslate';
import { cancelOrder } from '../actions';
import type { NftOrderType } from '../records';
import { getOrderPrice, getOrderQuantity } from './orderFigures';

interface CancelOrderDialogProps {
  /**
   * May be missing: UserOrderBook renders this dialog without an order too, closed. Quantity and
   * price are then left out.
   */
  order?: SwapOrder;
  type: NftOrderType;
  isOpen: boolean;
  onClose(): void;
  /** The project. */
  content: string;
  /**
   * Called before `onClose`, which follows after a success as well. Whoever just leaves the dialog
   * triggers `onClose` alone.
   */
  onSuccess?(): void;
}

export function CancelOrderDialog({ order, type, isOpen, onClose, content, onSuccess }: CancelOrderDialogProps) {
  const t = useArtuvoTranslate();
  const dispatch = useDispatch();
  const nftName = useSelector(selectProjectNftName);
  // True from confirming until either callback. Both have to reset it, because the dialog stays
  // mounted while closed and would otherwise still be loading when the next order is opened in it.
  const [submitting, setSubmitting] = useState(false);
  const ref = order?.ref ?? '';
  const cancel = () => {
    setSubmitting(true);
    dispatch(
      cancelOrder({
        ref,
        afterSuccess() {
          noticeSuccess(t('success_message.pending-order-cancelled'));
          setSubmitting(false);
          onSuccess?.();
          onClose();
        },
        afterFailure(message) {
          // An empty message falls back to the general text too, not only a missing one.
          noticeError(message || translate('other_something_went_wrong'));
          setSubmitting(false);
        },
      }),
    );
  };
  return (
    <ConfirmDialog
      isOpened={isOpen}
      title={t(`project.order-book.cancel-${type}-order`)}
      body={
        <View style={{ gap: 12 }}>
          <VText>{t('common.cancelling-order')}</VText>
          <Facts>
            <Fact label={withColon(translate('project'))}>{content}</Fact>
            <Fact label="ID">{ref}</Fact>
            {order && (
              <>
                <Fact label={t('project.order-book.amount-nfts')}>
                  {formatUniAmount(getOrderQuantity(order), nftName, { showDash: true })}
                </Fact>
                <Fact label={t('project.info.about.price-per-nft')}>
                  {`${formatCoinAmount(getOrderPrice(order), 'usdt', { showDash: true })} USDT`}
                </Fact>
              </>
            )}
          </Facts>
          <VText>{t('common.confirm-place-order')}</VText>
        </View>
      }
      confirmText={translate('button_confirm')}
      // "Cancel" would be both: to leave, and to cancel the order.
      cancelText={translate('swap_keep_order')}
      loading={submitting}
      onConfirm={cancel}
      onClose={onClose}
    />
  );
}
