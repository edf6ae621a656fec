/*
 * Lays out the page of a loaded order, with the summary in the head, the facts below it and the
 * way to support at the end.
 */
import { View } from 'react-native';
import { ContactSupportV2 } from '@/features/verification/contact-support';
import { WrapperContent } from '@/features/wallet/fiat/on-its-way';
import { translate } from '@/i18n';
import { withComponentMemo } from '@/ui/base/withComponentMemo';
import type { AmmOrder } from '../../records';
import { typeOfOrder } from '../standing';
import { ExpressOrderSummary } from './ExpressOrderSummary';
import { OrderDetail } from './OrderDetail';

export const VantorixExpressDetailView = withComponentMemo(({ order }: { order: AmmOrder }) => {
  // Worked out once and handed to both parts, so that the title of the summary and the type, its
  // colour and the price in the facts agree on buy or sell.
  const orderType = typeOfOrder(order);
  return (
    <WrapperContent
      title={translate('express_order_title')}
      back={{ type: 'root.vantorixExpress.history' }}
      head={<ExpressOrderSummary {...{ order, orderType }} />}
    >
      <OrderDetail {...{ order, orderType }} />
      <View style={{ marginVertical: 12 }}>
        <ContactSupportV2 />
      </View>
    </WrapperContent>
  );
}, 'VantorixExpressMobileDetailView');
