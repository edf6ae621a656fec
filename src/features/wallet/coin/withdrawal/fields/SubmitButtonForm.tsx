/*
 * Submits the surrounding form and decides when its button can be pressed. A press goes through
 * Formik, which validates before it calls the form's own submit handler, so faults in the fields
 * do not turn the button off. It shows as busy while either Formik is submitting or the slice is
 * loading.
 */
import { useFormikContext } from 'formik';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { selectIsPhoneNumberVerified } from '@/core/session';
import { translate } from '@/i18n';
import { Button } from '@/ui/kit/Button';
import { VText } from '@/ui/kit/VText';
import { isWayClosed } from '../form/isWayClosed';
import type { Sending } from '../form/sendingOf';
import { withdrawalCreate } from '../slice';

/** On to the last look. It stays off while the network is closed, or the sender has no verified number: both are explained above. */
export function SubmitButtonForm(sending: Sending) {
  const { isSubmitting, handleSubmit } = useFormikContext();
  // The partner counts for 'derivative_withdrawal' alone: null keeps the button off there and
  // changes nothing for the other ways.
  const { loading, derivativePartner } = useSelector(withdrawalCreate.select);
  const isPhoneVerified = useSelector(selectIsPhoneNumberVerified);
  return (
    <View style={styles.step}>
      <Button
        testID={`${sending.coinCurrency}-btn`}
        fullWidth
        title={translate('button_submit')}
        disabled={!isPhoneVerified || isWayClosed(sending, derivativePartner)}
        loading={isSubmitting || loading}
        onPress={() => handleSubmit()}
      />
      <VText type="l5" color="text500" align="center">
        {translate('withdrawal_checked_again')}
      </VText>
    </View>
  );
}

const styles = StyleSheet.create({ step: { gap: 8 } });
