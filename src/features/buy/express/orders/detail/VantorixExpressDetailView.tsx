import { View } from 'react-native';
import { ContactSupportV2 } from '@/features/verification/contact-support';
import { WrapperContent } from '@/features/wallet/fiat/on-its-way';
import { isNativeApp } from '@/platform/target';
import { withComponentMemo } from '@/ui/base/withComponentMemo';
import type { AmmOrder } from '../../records';
import { typeOfOrder } from '../standing';
import { ToHistory } from '../WayBack';
import { ExpressOrderSummary } from './ExpressOrderSummary';
import { OrderDetail } from './OrderDetail';

export const VantorixExpressDetailView = withComponentMemo(({ order }: { order: AmmOrder }) => {
  const orderType = typeOfOrder(order);
  const head = (
    <>
      {!isNativeApp && <ToHistory />}
      <ExpressOrderSummary {...{ order, orderType }} />
    </>
  );
  return (
    <WrapperContent head={head}>
      <OrderDetail {...{ order, orderType }} />
      <View style={{ marginVertical: 12 }}>
        <ContactSupportV2 />
      </View>
    </WrapperContent>
  );
}, 'VantorixExpressMobileDetailView');
