/*
 * Frames the order form with the merchant's name and logo, which come with the product, so they
 * need no load of their own. A submitted quantity passes straight up through handleSubmit.
 */
import { translate } from '@/i18n';
import { Card } from '@/ui/kit/Card';
import type { MerchantProduct } from '../../products/records';
import { EntryPage } from '../EntryPage';
import { MerchantOrderCreateForm } from './MerchantOrderCreateForm';

interface Props {
  merchantProduct: MerchantProduct;
  handleSubmit(order: { quantity: number }): void;
}

export const ProductOrderView = ({ merchantProduct, handleSubmit }: Props) => {
  const { merchant_logo_url: logoUrl, merchant_name: name } = merchantProduct;
  return (
    <EntryPage testID="merchant-order" title={translate('order_information')} merchant={{ logoUrl, name }}>
      <Card>
        <MerchantOrderCreateForm merchantProduct={merchantProduct} onSubmit={handleSubmit} />
      </Card>
    </EntryPage>
  );
};
