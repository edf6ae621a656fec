/*
 * Leads a purchase through two dialogs: a form for the quantity and perhaps a price, then a
 * confirmation that places the order. `typed` follows the form and feeds its estimate; `confirmed`
 * is what was handed on to the second dialog. For a market order the cost is worked out anew from
 * the sell levels at every change, and compared once more when the order is placed.
 */
import { useEffect, useState } from 'react';
import { useSelector } from 'react-redux';
import type { Amount } from '@/core/amounts';
import { noticeError } from '@/core/toast';
import { withSpace } from '@/i18n';
import { Button } from '@/ui/kit/Button';
import { useProjectTitle } from '../../pieces/useProjectTitle';
import { selectProject, selectProjectNftName } from '../../store/projectSlice';
import { useArtuvoTranslate } from '../../translator/useArtuvoTranslate';
import { costOf } from '../book/levels';
import { selectOrderBook, selectOrderBookTotal } from '../book/orderBookSlice';
import { BuyForm } from './BuyForm';
import { FormDialog } from './FormDialog';
import { buyFormInitialValues, type MarketFormValues } from './formValues';
import { type ConfirmedOrder, OrderConfirmDialog } from './OrderConfirmDialog';
import { useMarketplaceFormDialog } from './useMarketplaceFormDialog';
import { usePlaceLimitOrder, usePlaceMarketOrder } from './usePlaceOrder';

/** Buying NFTs from others: what stands on offer, or at a price of one's own. */
export function MarketplaceBuy() {
  const t = useArtuvoTranslate();
  const nftName = useSelector(selectProjectNftName);
  const { sell } = useSelector(selectOrderBook);
  const orderBookTotal = useSelector(selectOrderBookTotal);
  const content = useProjectTitle(useSelector(selectProject));
  const placeLimitOrder = usePlaceLimitOrder();
  const placeMarketOrder = usePlaceMarketOrder();
  const [isLimitOrder, setIsLimitOrder] = useState(false);
  const [typed, setTyped] = useState<Partial<MarketFormValues>>({});
  const [confirmed, setConfirmed] = useState<Partial<MarketFormValues>>({});
  const costNow = costOf(confirmed.quantity, sell);
  // What stands on offer changes until the last moment. What is asked for doesn't rise under the finger.
  const [most, setMost] = useState<Amount>();
  // The cost of the whole quantity, not of one NFT. With `most` at 100, a rise to 110 still shows
  // 100, while a fall to 95 shows 95, and the effect below makes that the new `most`. If too few
  // are offered, `costNow` is undefined, the comparison is false, and 100 stays.
  const price = most !== undefined && !(Number(costNow) < Number(most)) ? most : costNow;
  useEffect(() => setMost(price), [price]);
  const dialog = useMarketplaceFormDialog<MarketFormValues>({
    onConfirm: values => {
      // The old ceiling belongs to the old quantity. If 100 for one NFT were kept, three that cost
      // 310 would be shown at 100.
      setMost(undefined);
      setConfirmed(values);
    },
    onReset: () => setConfirmed({}),
  });

  const place = async ({ quantity, price: limitPrice, totalOrderPrice }: ConfirmedOrder) => {
    // Shown 100 and now costing 110, the order isn't placed: `most` rises to 110, which the dialog
    // then shows, and the buyer can confirm again. A limit order skips this, as it names its own
    // price.
    if (!isLimitOrder && Number(costNow) > Number(totalOrderPrice)) {
      setMost(costNow);
      noticeError(t('project.market.costs-more'));
      return false;
    }
    // Seen from the buyer: USDT is given, NFTs are received, so the quantity is the destination
    // amount.
    const order = {
      sourceAmount: totalOrderPrice,
      sourceCoin: 'usdt',
      destinationCoin: nftName,
      estimatedDestinationAmount: quantity,
    };
    return isLimitOrder ? placeLimitOrder({ ...order, limitPrice }) : placeMarketOrder(order);
  };
  const buy = t('common.buy');
  const buyNft = t('project.market.buy-nft');
  return (
    <>
      <Button fullWidth title={buy} testID="buy-nft" onPress={dialog.handleFormDialogOpen} />
      <FormDialog
        title={buyNft}
        confirmText={buy}
        form={
          <BuyForm
            isLimitOrder={isLimitOrder}
            setIsLimitOrder={setIsLimitOrder}
            estimatedPrice={costOf(typed.quantity, sell)}
            onChange={setTyped}
            orderBookTotal={orderBookTotal}
          />
        }
        initialValues={buyFormInitialValues}
        isOpen={dialog.isDialogOpen}
        onClose={dialog.handleFormDialogClose}
        onConfirm={dialog.handleFormDialogConfirm}
      />
      <OrderConfirmDialog
        title={`${withSpace(t('common.confirm'))}${buyNft}`}
        type="buy"
        isLimitOrder={isLimitOrder}
        isOpen={dialog.isConfirmDialogOpen}
        onClose={dialog.handleConfirmDialogClose}
        content={content}
        values={isLimitOrder ? confirmed : { ...confirmed, price }}
        onConfirm={place}
      />
    </>
  );
}
