/*
 * Shows the product that the address names, followed by a link for customers. useProduct supplies
 * the record, the error and the reload, and RecordPlace hands the loaded product to the function
 * below it. The customers' link carries the product's ref, while the merchant's own pages go by
 * id.
 */
import { translate } from '@/i18n';
import type { PageProps } from '@/navigation';
import { CustomerLink, MerchantPage, RecordPlace } from '../../shared';
import { ProductFacts } from './ProductFacts';
import { useProduct } from './useProduct';

/**
 * useProduct is a hook although it is called inside the markup; it must stay outside any condition
 * or callback.
 */
export const MerchantProductDetailsView = ({ match }: PageProps) => (
  <MerchantPage
    testID="merchant-product"
    title={translate('merchant_product')}
    parent={{ type: 'root.merchantDashboard', payload: { category: 'product' } }}
  >
    <RecordPlace {...useProduct(match)}>
      {product => (
        <>
          <ProductFacts product={product} />
          <CustomerLink
            title={translate('merchant_product_link')}
            guide={translate('merchant_product_link_guide')}
            page={{ type: 'root.merchantOrder', payload: { merchantProductRef: product.ref } }}
          />
        </>
      )}
    </RecordPlace>
  </MerchantPage>
);
