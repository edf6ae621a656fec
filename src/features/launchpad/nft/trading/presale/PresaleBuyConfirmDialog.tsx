import { useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { type Amount, multiply } from '@/core/amounts';
import { translate, withSpace } from '@/i18n';
import { ConfirmDialog } from '@/ui/classic/ConfirmDialog';
import { useProjectTitle } from '../../pieces/useProjectTitle';
import { selectProject } from '../../store/projectSlice';
import { useArtuvoTranslate } from '../../translator/useArtuvoTranslate';
import { buyInPresale } from '../actions';
import { OrderSummary } from '../market/OrderSummary';
import type { PresalePurchase } from '../records';
import { usePricePerNFT } from './usePricePerNFT';

interface PresaleBuyConfirmDialogProps {
  /** How many NFTs; nothing while the dialog is closed. */
  quantity: Amount | undefined;
  isOnSale: boolean;
  onClose(): void;
  onBought(purchase: PresalePurchase): void;
}

/** What somebody pays the project, and for what. It stays open when it can't be bought, which a notice explains. */
export function PresaleBuyConfirmDialog({ quantity = '', isOnSale, onClose, onBought }: PresaleBuyConfirmDialogProps) {
  const t = useArtuvoTranslate();
  const dispatch = useDispatch();
  const project = useSelector(selectProject);
  const { id = '' } = project;
  const price = usePricePerNFT(project.price);
  const content = useProjectTitle(project);
  const [isBuying, setBuying] = useState(false);
  const buy = async () => {
    setBuying(true);
    await new Promise<void>(resolve => {
      dispatch(
        buyInPresale({
          id,
          quantity: String(quantity),
          afterSuccess(purchase) {
            resolve();
            onBought(purchase);
          },
          afterFailure: resolve,
        }),
      );
    });
    setBuying(false);
  };
  return (
    <ConfirmDialog
      // Nobody is asked to confirm what others have bought meanwhile. Who has confirmed sees what comes of it.
      isOpened={quantity !== '' && (isOnSale || isBuying)}
      modalSize="md"
      testID="presale-confirm-dialog"
      title={`${withSpace(t('common.confirm'))}${t('project.market.buy-nft')}`}
      body={
        <OrderSummary
          type="buy"
          isLimitOrder
          note={t('project.presale.paid-from-wallet')}
          {...{ content, quantity, price }}
          totalOrderPrice={multiply(quantity || 0, price)}
        />
      }
      confirmText={translate('button_confirm')}
      cancelText={translate('cancel')}
      onConfirm={buy}
      onClose={onClose}
    />
  );
}
