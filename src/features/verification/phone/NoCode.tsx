/*
 * Offers help from the support team once otpRetryCount has reached 2, and shows a confirmation in
 * its place when the slice says that support has been asked.
 */
import { StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { translate } from '@/i18n';
import { Button } from '@/ui/kit/Button';
import { VText } from '@/ui/kit/VText';
import { AlerMessage } from './AlerMessage';
import { requestCsSupport } from './actions';
import { phoneVerifyWizard } from './slice';

/** The way on for somebody whom even the second code didn't reach. */
export function NoCode() {
  const dispatch = useDispatch();
  const { asking, otpRetryCount, isSupportAsked } = useSelector(phoneVerifyWizard.select);
  // Checked before the count, so that the confirmation stays whatever the count is.
  if (isSupportAsked) return <AlerMessage message={translate('phone_support_requested')} />;
  // With a count of 1 nothing is drawn; with 2 or more the offer appears.
  if (otpRetryCount < 2) return null;
  return (
    <View style={styles.way}>
      <VText type="l3" color="text600">
        {translate('sure_phone_request_support_notice')}
      </VText>
      <Button
        fullWidth
        type="light"
        title={translate('phone_support_request')}
        loading={asking === 'support'}
        onPress={() => dispatch(requestCsSupport())}
      />
    </View>
  );
}

const styles = StyleSheet.create({ way: { gap: 8 } });
