/*
 * Shows the proof held in a deposit's appendix as bullet lines, with the receipt picture last.
 * linesOf turns the appendix into pairs of field and value and leaves out the empty ones, and the
 * component draws them in that order under translated labels. Receipt draws its label and image
 * only when allowedAddress accepts the address.
 */
import { StyleSheet, View } from 'react-native';
import { fieldLabel, getCountryCodesByCurrency } from '@/core/payment-accounts';
import { beforeValue } from '@/i18n';
import { allowedAddress } from '@/platform/allowedAddress';
import { VImage } from '@/ui/classic/VImage';
import { VText } from '@/ui/kit/VText';
import type { FiatDeposit } from '../records';
import { depositMethodTranslate } from './depositMethodTranslate';

/** What the user has said about their payment. */
export const SubmittedProof = ({ fiatDeposit }: { fiatDeposit: FiatDeposit }) => (
  <View testID="submitted-appendix" style={styles.lines}>
    {linesOf(fiatDeposit).map(([field, value]) => (
      <VText key={field}>
        {'• '}
        <VText bold>{beforeValue(fieldLabel(field))}</VText>
        {value}
      </VText>
    ))}
    <Receipt address={fiatDeposit.appendix?.payment_receipt} />
  </View>
);

const Receipt = ({ address = '' }) =>
  allowedAddress(address) && (
    <>
      <VText>
        {'• '}
        <VText bold>{fieldLabel('payment_receipt')}</VText>
      </VText>
      <VImage src={address} alt={fieldLabel('payment_receipt')} width={200} />
    </>
  );

/** An account is one fact to people: its number with its owner. */
function linesOf({ appendix, currency, fiat_deposit_details }: FiatDeposit): [field: string, value: string][] {
  // The receipt is taken out here so that its address is not printed as a text line as well.
  // Without an appendix everything below is empty and no line is drawn.
  const { pay_via, payment_receipt, bank_account_number, bank_account_name, ...others } = appendix ?? {};
  const [countryCode] = getCountryCodesByCurrency(currency);
  // Number "123" and name "ANNA" give "123 - ANNA"; a name alone gives "ANNA", without the dash.
  const account = [bank_account_number, bank_account_name].filter(Boolean).join(' - ');
  const lines: [string, string | undefined][] = [
    ['pay_via', pay_via && depositMethodTranslate(pay_via, { bankName: fiat_deposit_details?.bank_name, countryCode })],
    ['sending_account_number', account],
    ...Object.entries(others),
  ];
  // flatMap removes one level of brackets, so the inner pair stays whole.
  return lines.flatMap(([field, value]) => (value ? [[field, value]] : []));
}

const styles = StyleSheet.create({ lines: { gap: 4 } });
