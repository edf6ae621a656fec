/*
 * Shows a merchant's products as rows, or what stands in for them while there are none: a skeleton
 * while loading, nothing after an error, an empty box otherwise. Rows win over both flags, so
 * products already at hand stay visible.
 */
import { translate } from '@/i18n';
import { type LoadedList, withLoading } from '@/navigation';
import { EmptyBox } from '@/ui/kit/EmptyBox';
import { Skeleton } from '@/ui/shared/states/Skeleton';
import type { MerchantProduct } from '../../products/records';
import { ProductItem } from './ProductItem';

interface Props extends LoadedList {
  merchantProducts: MerchantProduct[];
}

export const ProductList = withLoading({ displayWhileLoading: true })(({ merchantProducts, loading, error }: Props) => {
  if (merchantProducts.length > 0)
    return merchantProducts.map((product, index) => (
      <ProductItem key={product.ref} isFirst={index === 0} merchantProduct={product} />
    ));
  if (loading) return <Skeleton rows={3} rowHeight={64} />;
  return error ? null : <EmptyBox title={translate('no_product')} />;
});
