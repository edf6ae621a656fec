/*
 * Shows a sell button that leads through two dialogs, first the form and then the confirmation.
 * `dialog` holds which of them is open. What was typed goes into `values` when the form is
 * confirmed, and from there into the order dialog, which works out the total and hands quantity,
 * price and total to `placeOrder`. The promise that comes back is true only if the order was
 * placed, and only then does the order dialog close by itself.
 */
import { useState } from 'react';
import { useSelector } from 'react-redux';
import { withSpace } from '@/i18n';
import { Button } from '@/ui/kit/Button';
import { useProjectTitle } from '../../pieces/useProjectTitle';
import { selectProject, selectProjectNftName } from '../../store/projectSlice';
import { useArtuvoTranslate } from '../../translator/useArtuvoTranslate';
import { FormDialog } from './FormDialog';
import { type MarketFormValues, sellFormInitialValues } from './formValues';
import { OrderConfirmDialog } from './OrderConfirmDialog';
import { SellForm } from './SellForm';
import { useMarketplaceFormDialog } from './useMarketplaceFormDialog';
import { usePlaceLimitOrder } from './usePlaceOrder';

/** Selling one's NFTs to others, at a price of one's own. */
export function MarketplaceSell() {
  const t = useArtuvoTranslate();
  const nftName = useSelector(selectProjectNftName);
  const content = useProjectTitle(useSelector(selectProject));
  // The NFTs are the source coin and USDT is what they bring: 3 NFTs at 20 go out as a source
  // amount of 3, a limit price of 20 and an estimated 60.
  const placeOrder = usePlaceLimitOrder();
  // Empty until the form is confirmed, and again once the order dialog closes. Without quantity
  // and price that dialog has no total, and its confirm button stays disabled.
  const [values, setValues] = useState<Partial<MarketFormValues>>({});
  const dialog = useMarketplaceFormDialog<MarketFormValues>({ onConfirm: setValues, onReset: () => setValues({}) });
  const sell = t('project.market.bid-component.sell');
  const sellNft = t('project.market.sell-nft');
  return (
    <>
      <Button fullWidth type="light" title={sell} testID="sell-nft" onPress={dialog.handleFormDialogOpen} />
      <FormDialog
        title={sellNft}
        confirmText={sell}
        form={<SellForm />}
        initialValues={sellFormInitialValues}
        isOpen={dialog.isDialogOpen}
        onClose={dialog.handleFormDialogClose}
        onConfirm={dialog.handleFormDialogConfirm}
      />
      <OrderConfirmDialog
        title={`${withSpace(t('common.confirm'))}${sellNft}`}
        type="sell"
        isLimitOrder
        isOpen={dialog.isConfirmDialogOpen}
        onClose={dialog.handleConfirmDialogClose}
        content={content}
        values={values}
        onConfirm={({ quantity, price, totalOrderPrice }) =>
          placeOrder({
            sourceAmount: quantity,
            sourceCoin: nftName,
            destinationCoin: 'usdt',
            limitPrice: price,
            estimatedDestinationAmount: totalOrderPrice,
          })
        }
      />
    </>
  );
}
