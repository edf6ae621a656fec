/*
 * Loads the product that the route names, waits until the store holds that very one, and then
 * shows it to be ordered. A submitted quantity is logged and dispatched with the route's ref; the
 * saga does the rest.
 */
import { useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { useCurrentUserId } from '@/core/accounts';
import { sendEventLog } from '@/core/analytics';
import type { PageProps } from '@/navigation';
import { Loading } from '@/ui/classic/Loading';
import { createMerchantOrder, loadMerchantProduct } from './actions';
import { ProductOrderView } from './ProductOrderView';
import { merchantOrderCreate } from './slice';

export function ProductOrderContainer({ match }: Pick<PageProps, 'match'>) {
  const dispatch = useDispatch();
  const reader = useCurrentUserId();
  const ref: string = match.params.merchantProductRef;
  const { merchantProduct } = useSelector(merchantOrderCreate.select);
  useEffect(() => sendEventLog('zorv_pay_view_merchant_product_payment'), [ref]);
  // The reader counts as well as the ref: logout resets the slice, and without a new load the page
  // would stay on Loading.
  useEffect(() => void dispatch(loadMerchantProduct({ ref })), [ref, reader]);
  // The store may still hold the one that was open before: nobody orders that here.
  if (merchantProduct?.ref !== ref) return <Loading />;

  const order = ({ quantity }: { quantity: number }) => {
    sendEventLog('zorv_pay_submit_merchant_order_confirmation', { quantity });
    dispatch(createMerchantOrder({ quantity, merchant_product_ref: ref }));
  };
  // Another ref mounts a fresh form, so a quantity typed for one product is not carried over to
  // the next.
  return <ProductOrderView key={ref} merchantProduct={merchantProduct} handleSubmit={order} />;
}
