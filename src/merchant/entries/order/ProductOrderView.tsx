/*
 * Shows the order form for one merchant product under the merchant's logo and name. EntryPage
 * supplies the title and the frame, the form collects the order, and the quantity goes straight to
 * the parent's handleSubmit, which decides what follows.
 */
import { translate } from '@/i18n';
import { MerchantBrandingHeader } from '@/merchant/branding';
import type { MerchantProduct } from '@/merchant/products/records';
import { EntryPage } from '../EntryPage';
import { MerchantOrderCreateForm } from './MerchantOrderCreateForm';

interface Props {
  merchantProduct: MerchantProduct;
  handleSubmit(order: { quantity: number }): void;
}

export const ProductOrderView = ({ merchantProduct, handleSubmit }: Props) => {
  const { merchant_logo_url: logoUrl, merchant_name: name } = merchantProduct;
  return (
    <EntryPage title={translate('order_information')} head={<MerchantBrandingHeader merchant={{ logoUrl, name }} />}>
      <MerchantOrderCreateForm merchantProduct={merchantProduct} onSubmit={handleSubmit} />
    </EntryPage>
  );
};
