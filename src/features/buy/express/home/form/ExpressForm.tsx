/*
 * Puts the whole express form together in one card, from the buy or sell tab to the submit button.
 * useSubmit is called once here and its submit goes to both the field and the button, so the
 * keyboard and a press share one check and one waiting state.
 */
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { translate } from '@/i18n';
import { Message } from '@/ui/classic/Message';
import { Card } from '@/ui/kit/Card';
import { VText } from '@/ui/kit/VText';
import { selectVantorixExpressCreateOfferError } from '../../slice';
import { VantorixExpressTab } from '../VantorixExpressTab';
import { AmountField } from './AmountField';
import { NoPrice } from './NoPrice';
import { ResultField } from './ResultField';
import { SubmitButton } from './SubmitButton';
import { useSubmit } from './useSubmit';
import { VoucherLine } from './VoucherLine';

/** One amount, one price with everything in it, one press. */
export function ExpressForm() {
  // There are two kinds of errors: fault is found before anything is sent and stands at the field,
  // while the error from the store gets an alert of its own above the button.
  const { submit, isWaiting, fault } = useSubmit();
  const error = useSelector(selectVantorixExpressCreateOfferError);
  return (
    <Card testID="express-form" style={styles.form}>
      <VantorixExpressTab />
      <AmountField error={fault} onSubmit={submit} />
      <ResultField />
      <VoucherLine />
      <NoPrice />
      {error && (
        <View role="alert">
          <Message type="danger" message={error.message} />
        </View>
      )}
      <SubmitButton isWaiting={isWaiting} onPress={submit} />
      <VText type="l4" color="text500" align="center">
        {translate('express_before_confirm')}
      </VText>
    </Card>
  );
}

const styles = StyleSheet.create({ form: { gap: 16 } });
