import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { useDispatch } from 'react-redux';
import { setTranslated } from '@/core/env';
import { useStateGo } from '@/core/location';
import { PhoneVerifyWizard } from '@/features/verification/phone';
import { translate } from '@/i18n';
import { useLocationQuery } from '@/navigation';
import { isNativeApp } from '@/platform/target';
import { Container } from '@/ui/base/Container';
import { withComponentMemo } from '@/ui/base/withComponentMemo';
import { Card } from '@/ui/kit/Card';
import { VText } from '@/ui/kit/VText';
import { lookAtOrder } from '../actions';

/**
 * Number and code, on the way to an order. Both stand on this one page: a step back leads to the order, and a wrong
 * number can be corrected. Once it is proven, the order goes on.
 */
export const ZorvExpressAddPhoneVerification = withComponentMemo(() => {
  const dispatch = useDispatch();
  const stateGo = useStateGo();
  const { currency } = useLocationQuery();
  useEffect(() => void setTranslated(translate('verify_phone')), []);
  const goOn = (status: string) => {
    if (status !== 'verified') return;
    stateGo({ type: 'root.vantorixExpress.home', payload: { mode: 'quick-buy-sell', currency } });
    dispatch(lookAtOrder(true));
  };
  return (
    <Container>
      <Card style={styles.card}>
        {!isNativeApp && (
          <VText heading={1} type="h4">
            {translate('verify_phone')}
          </VText>
        )}
        <PhoneVerifyWizard basedLayout forTransaction onPhoneNumberUpdated={goOn} />
      </Card>
    </Container>
  );
}, 'ZorvExpressAddPhoneVerification');

const styles = StyleSheet.create({
  card: { gap: 16, width: '100%', maxWidth: 480, alignSelf: 'center', marginTop: 16 },
});
