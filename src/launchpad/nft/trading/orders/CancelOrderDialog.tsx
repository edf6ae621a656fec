/*
 * Asks for confirmation before an order is cancelled, then sends the cancellation. Confirming
 * dispatches cancelOrder with two callbacks, and the loading state ends in nothing but these, so
 * the handler of that action must call one of them. Success closes the dialog; failure leaves it
 * open for another try.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { useDispatch } from 'react-redux';
import { noticeError, noticeSuccess } from '@/core/toast';
import { translate } from '@/i18n';
import type { SwapOrder } from '@/swap/orders/records';
import { ConfirmDialog } from '@/ui/components/ConfirmDialog';
import { VText } from '@/ui/kit/VText';
import { Fact, Facts } from '@/ui/shared/Facts';
import { useArtuvoTranslate } from '../../translator/useArtuvoTranslate';
import { cancelOrder } from '../actions';
import type { NftOrderType } from '../records';

interface CancelOrderDialogProps {
  order?: Pick<SwapOrder, 'ref'>;
  type: NftOrderType;
  isOpen: boolean;
  onClose(): void;
  /** The project. */
  content: string;
  onSuccess?(): void;
}

export function CancelOrderDialog({ order, type, isOpen, onClose, content, onSuccess }: CancelOrderDialogProps) {
  const t = useArtuvoTranslate();
  const dispatch = useDispatch();
  const [submitting, setSubmitting] = useState(false);
  // The dialog renders without an order too, so the fallback is made once here, for both the ID
  // line and the action.
  const ref = order?.ref ?? '';
  const cancel = () => {
    setSubmitting(true);
    dispatch(
      cancelOrder({
        ref,
        // The caller hears of the success before the dialog is told to close, so onSuccess runs
        // while the caller's own state for the dialog still stands.
        afterSuccess() {
          noticeSuccess(t('success_message.pending-order-cancelled'));
          setSubmitting(false);
          onSuccess?.();
          onClose();
        },
        // An empty message counts as none and gives way to the general text.
        afterFailure(message) {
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
            <Fact label={`${translate('project')}:`}>{content}</Fact>
            <Fact label="ID">{ref}</Fact>
          </Facts>
          <VText>{t('common.confirm-place-order')}</VText>
        </View>
      }
      confirmText={translate('button_confirm')}
      cancelText={translate('button_cancel')}
      loading={submitting}
      onConfirm={cancel}
      onClose={onClose}
    />
  );
}
