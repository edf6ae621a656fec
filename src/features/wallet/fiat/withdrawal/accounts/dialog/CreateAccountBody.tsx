/*
 * The error of the last attempt, a hint about the name and the fields that suit the payment method
 * and country. The form around it owns the values and the saving.
 */
import { StyleSheet, View } from 'react-native';
import { translate } from '@/i18n';
import { Alert } from '@/ui/classic/Alert';
import { VText } from '@/ui/kit/VText';
import { PaymentDetails } from '../../../../bank-accounts/payment-details';

interface CreateAccountBodyProps {
  /**
   * Comes from the form's current values, so another country is passed on to the fields at once.
   */
  values: { country_code: string };
  errorMessage: string | null;
  /**
   * Locks the fields while a request is running, so that what is on screen stays what was sent.
   */
  submitting: boolean;
  paymentMethod: string;
}

/** What names an account, inside the form that saves it. */
export const CreateAccountBody = (props: CreateAccountBodyProps) => (
  <View testID="create-account-form" style={styles.form}>
    {props.errorMessage && (
      <Alert variant="danger">
        <VText type="l2" bold align="center" color="red500">
          {props.errorMessage}
        </VText>
      </Alert>
    )}
    <VText color="text600">{translate('fiat_withdrawal_own_name')}</VText>
    <PaymentDetails
      paymentMethod={props.paymentMethod}
      countryCode={props.values.country_code}
      side="sell"
      isInFiatWithdrawal
      disabled={props.submitting}
    />
  </View>
);

const styles = StyleSheet.create({ form: { gap: 16 } });
