/*
 * Loads the product when the page opens and whenever its id changes, and reads the outcome from
 * the slice.
 */
import { useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import type { PageProps } from '@/navigation';
import { loadMerchantProduct } from './actions';
import { merchantProductDetails } from './slice';

/** The product that the address names, as `RecordPlace` takes it. */
export function useProduct({ params }: PageProps['match']) {
  const id = String(params.id);
  const dispatch = useDispatch();
  const { merchantProduct: record, error } = useSelector(merchantProductDetails.select);
  // void matters here: an effect's return value would be taken for its cleanup, and onReload is
  // itself the effect below.
  const onReload = () => void dispatch(loadMerchantProduct({ id }));
  useEffect(onReload, [id]);
  return { record, id, error, onReload };
}
