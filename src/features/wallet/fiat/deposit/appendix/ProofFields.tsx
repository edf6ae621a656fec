/*
 * Draws the inputs that a deposit's proof needs, inside the Formik form of the surrounding dialog.
 * The list of fields is worked out from the deposit and the current values on each render, so an
 * answer can change what is asked next. Channel and receipt have controls of their own, the
 * remaining fields go to the account inputs, and changes are written back to Formik.
 */
import { useFormikContext } from 'formik';
import { StyleSheet, View } from 'react-native';
import { useServerEnv } from '@/core/env';
import { getCountryCodesByCurrency } from '@/core/payment-accounts';
import { translate } from '@/i18n';
import { InlineSelect } from '@/ui/kit/InlineSelect';
import { VText } from '@/ui/kit/VText';
import { AccountFields, PaymentDetails } from '../../../bank-accounts/payment-details';
import type { FiatDeposit } from '../records';
import { depositMethodTranslate } from './depositMethodTranslate';
import { PaymentReceiptUploader } from './PaymentReceiptUploader';
import { CHANNELS, type ProofForm, proofFields } from './proofForm';

/** How somebody paid, and then what proves a payment of that kind. */
export function ProofFields({ fiatDeposit }: { fiatDeposit: FiatDeposit }) {
  const { values, errors, submitCount, setFieldValue } = useFormikContext<ProofForm>();
  // Formik reads a dotted name as a path, so "payment_details.bank_account_number" sets that key
  // inside payment_details. The promise it returns is dropped on purpose with void.
  const set = (field: string, value: string) => void setFieldValue(field, value);
  // Several countries may share a currency; the first one counts, and an unknown currency gives an
  // empty code.
  const [countryCode = ''] = getCountryCodesByCurrency(fiatDeposit.currency);
  const fields = proofFields(fiatDeposit, values);
  // From pay_via, bank_account_number and payment_receipt, only bank_account_number is left for
  // the account inputs.
  const typed = fields.filter(field => field !== 'pay_via' && field !== 'payment_receipt');
  // Formik counts every attempt to submit, even one that validation stops. Errors therefore stay
  // hidden until the first attempt and follow each change afterwards.
  const seen = submitCount > 0 ? errors : {};
  return (
    <View style={styles.fields}>
      {fields.includes('pay_via') && (
        <Channels {...{ fiatDeposit, countryCode }} value={values.pay_via} error={seen.pay_via} set={set} />
      )}
      {typed.includes('bank_account_number') && <VText bold title={translate('sending_account_number')} />}
      {countryCode === 'kh' ? (
        <PaymentDetails paymentMethod="local_bank" countryCode={countryCode} side="sell" isInFiatDeposit />
      ) : (
        <AccountFields
          fields={typed}
          countryCode={countryCode}
          values={values.payment_details}
          errors={(seen.payment_details ?? {}) as Record<string, string | undefined>}
          onChange={(field, value) => set(`payment_details.${field}`, value)}
        />
      )}
      {fields.includes('payment_receipt') && (
        <PaymentReceiptUploader
          fieldName="payment_receipt"
          previewUrl={values.payment_receipt}
          error={seen.payment_receipt}
          handleUploadSuccess={({ attachment_url = '' }, field) => set(field, attachment_url)}
        />
      )}
    </View>
  );
}

interface ChannelsProps {
  fiatDeposit: FiatDeposit;
  countryCode: string;
  value: string;
  error?: string;
  set(field: 'pay_via', channel: string): void;
}

/**
 * Lets the user pick the channel they paid through and shows the error for that choice beneath it.
 */
function Channels({ fiatDeposit, countryCode, value, error, set }: ChannelsProps) {
  // The server's list for the country wins; if it is missing or empty, the choices fall back to
  // CHANNELS, so the user is not left with an empty grid.
  const offered = useServerEnv('country_fiat_deposits', {})[countryCode]?.pay_via;
  const bankName = fiatDeposit.fiat_deposit_details?.bank_name;
  return (
    <View role="group" aria-label={translate('pay_via')} style={styles.channels}>
      <VText bold title={translate('pay_via')} />
      <InlineSelect
        layout="grid"
        value={value}
        items={(offered?.length ? offered : CHANNELS).map(channel => ({
          label: depositMethodTranslate(channel, { bankName, countryCode }),
          value: channel,
          testID: `pay-via-${channel}`,
        }))}
        onChange={channel => set('pay_via', channel)}
      />
      {error && <VText color="red500" title={error} />}
    </View>
  );
}

const styles = StyleSheet.create({ fields: { gap: 16 }, channels: { gap: 8 } });
