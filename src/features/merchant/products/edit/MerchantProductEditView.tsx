/*
 * Loads the product through the details page's hook and slice, and shows the form once the record
 * is there. Submitting dispatches updateMerchantProduct, whose routine saves the change and leads
 * back to the product's page. The form is keyed by product id because it reads its starting values
 * only when it mounts; another product has to get a fresh form.
 */
import { useDispatch, useSelector } from 'react-redux';
import { useStateGo } from '@/core/location';
import { translate } from '@/i18n';
import type { PageProps } from '@/navigation';
import { MerchantPage, RecordPlace } from '../../shared';
import { useProduct } from '../details';
import { ProductForm } from '../form/ProductForm';
import { updateMerchantProduct } from './actions';
import { merchantProductEdit } from './feature';

export function MerchantProductEditView({ match }: PageProps) {
  const dispatch = useDispatch();
  const stateGo = useStateGo();
  const { submitting } = useSelector(merchantProductEdit.select);
  const place = useProduct(match);
  // Built from the id in the address, so the way back exists even before the product has loaded.
  const details = { type: 'root.merchantProductDetails', payload: { id: place.id } };
  return (
    <MerchantPage testID="merchant-product-edit" title={translate('merchant_edit_product')} parent={details}>
      <RecordPlace {...place}>
        {product => (
          <ProductForm
            key={product.id}
            product={product}
            submitTitle={translate('buttonUpdate')}
            submitting={submitting}
            onSubmit={fields => dispatch(updateMerchantProduct({ id: product.id, ...fields }))}
            onCancel={() => stateGo(details)}
          />
        )}
      </RecordPlace>
    </MerchantPage>
  );
}
