/*
 * Connects an empty product form to the store. Submitting dispatches createMerchantProduct, whose
 * routine sends the request and moves on to the new product's page, so nothing here waits for the
 * answer. The submitting flag comes back through the slice and is handed to the form.
 */
import { useDispatch, useSelector } from 'react-redux';
import { useStateGo } from '@/core/location';
import { translate } from '@/i18n';
import { ForMerchants, MerchantPage } from '../../shared';
import { ProductForm } from '../form/ProductForm';
import { createMerchantProduct } from './actions';
import { merchantProductCreate } from './feature';

/**
 * Serves both as the page's parent and as the target of Cancel, so the two ways out lead to the
 * same place.
 */
const products = { type: 'root.merchantDashboard', payload: { category: 'product' } };

export function MerchantProductCreateView() {
  const dispatch = useDispatch();
  const stateGo = useStateGo();
  const { submitting } = useSelector(merchantProductCreate.select);
  return (
    <MerchantPage testID="merchant-product-create" title={translate('merchant_new_product')} parent={products}>
      <ForMerchants>
        <ProductForm
          submitTitle={translate('merchant_add_product')}
          submitting={submitting}
          onSubmit={fields => dispatch(createMerchantProduct(fields))}
          onCancel={() => stateGo(products)}
        />
      </ForMerchants>
    </MerchantPage>
  );
}
