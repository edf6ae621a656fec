import { useMemo } from 'react';
import { StyleSheet } from 'react-native';
import { translate } from '@/i18n';
import { WebPage } from '@/platform/WebPage';
import { paymentPage } from './paymentPage';
import type { SimplexPaymentData } from './records';

interface Props {
  paymentData: Partial<SimplexPaymentData>;
  /** The partner sends the user back to us: inside its frame our own site would open within itself. */
  onReturn(): void;
}

/** The card partner's pages, opened with the payment that the server has prepared. */
export function PaymentWebView({ paymentData, onReturn }: Props) {
  const html = useMemo(() => paymentPage(paymentData as SimplexPaymentData), [paymentData]);
  if (!paymentData.payment_id) return null;
  return (
    <WebPage
      testID="simplex-payment"
      title={translate('create_simplex_payment_title')}
      html={html}
      purpose="payment"
      style={styles.page}
      onRequest={address => {
        if (!paymentData.return_url || !address.startsWith(paymentData.return_url)) return true;
        onReturn();
        return false;
      }}
    />
  );
}

const styles = StyleSheet.create({ page: { minHeight: 560 } });
