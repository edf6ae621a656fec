import { useDispatch } from 'react-redux';
import { useStateGo } from '@/core/location';
import { PhoneVerifyWizard } from '@/features/verification/phone';
import { translate } from '@/i18n';
import { useLocationQuery } from '@/navigation';
import { PageHead } from '@/navigation/location/PageHead';
import { withComponentMemo } from '@/ui/base/withComponentMemo';
import { ContainerCompact } from '@/ui/classic/ContainerCompact';
import { Card } from '@/ui/kit/Card';
import { lookAtOrder } from '../actions';

/**
 * Number and code, on the way to an order. Both stand on this one page: a step back leads to the order, and a wrong
 * number can be corrected. Once it is proven, the order goes on.
 */
export const ZorvExpressAddPhoneVerification = withComponentMemo(() => {
  const dispatch = useDispatch();
  const stateGo = useStateGo();
  const { currency } = useLocationQuery();
  const goOn = (status: string) => {
    if (status !== 'verified') return;
    stateGo({ type: 'root.vantorixExpress.home', payload: { mode: 'quick-buy-sell', currency } });
    dispatch(lookAtOrder(true));
  };
  return (
    <ContainerCompact>
      <PageHead title={translate('verify_phone')} back="previous" />
      <Card>
        <PhoneVerifyWizard basedLayout forTransaction onPhoneNumberUpdated={goOn} />
      </Card>
    </ContainerCompact>
  );
}, 'ZorvExpressAddPhoneVerification');
