/*
 * Stacks what a payer needs for one deposit. The transfer facts are there for each deposit, while
 * the notices, the QR code and the certified bank card depend on the payment mode, the session and
 * a server setting. The panel keeps no state of its own: it chooses the blocks and passes the data
 * down to them.
 */
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { useServerEnv } from '@/core/env';
import { selectUserP2PV2Enabled } from '@/core/session';
import { translate } from '@/i18n';
import { AlertSection } from '@/ui/kit/AlertSection';
import { Card } from '@/ui/kit/Card';
import { COLORS } from '@/ui/kit/config/colors';
import { VText } from '@/ui/kit/VText';
import type { FiatDeposit } from '../records';
import { CertifiedBankView } from '../steps/CertifiedBankView';
import { FullDepositInfo } from './FullDepositInfo';
import { QrCodeBanking } from './QrCodeBanking';
import { ReceiptExplain } from './ReceiptExplain';

interface DepositPaymentPanelProps {
  currentFiatDeposit: FiatDeposit;
  /** Whether a transfer by bank takes longer now. */
  showDelayMessage(isByBank: boolean): boolean;
  /**
   * Handed on unread to CertifiedBankView, and used only for a local_bank deposit.
   */
  certifiedBankMessage: string;
}

/** Everything that somebody needs to pay a deposit from their banking app. */
export function DepositPaymentPanel({
  currentFiatDeposit: deposit,
  showDelayMessage,
  certifiedBankMessage,
}: DepositPaymentPanelProps) {
  // FullDepositInfo reads the same selector to build its rows, so the advice here and the rows
  // there switch together.
  const isNewer = useSelector(selectUserP2PV2Enabled);
  // This setting alone does not bring up the code: the deposit must also be a local_bank one and
  // carry a qr_code.
  const isDisplayBankingQrCode = useServerEnv('display_banking_qr_code');
  // With another payment mode the QR code, the receipt advice and the certified bank card are left
  // out, and showDelayMessage is asked with false.
  const isLocalBankMethod = deposit.payment_mode === 'local_bank';
  return (
    <View testID="deposit-payment-panel">
      <View style={styles.transfer}>
        <FullDepositInfo deposit={deposit} />
        {deposit.payment_authorization_url && (
          <VText style={styles.words} title={translate('fiat_deposit_bank_asks')} />
        )}
      </View>
      {showDelayMessage(isLocalBankMethod) && (
        <View style={styles.notice}>
          <AlertSection type="info" hideCloseBtn content={translate('fiat_deposit_banks_rest')} />
        </View>
      )}
      {isDisplayBankingQrCode && isLocalBankMethod && deposit.qr_code && <QrCodeBanking value={deposit.qr_code} />}
      {isNewer && isLocalBankMethod && (
        <View style={styles.notice}>
          <ReceiptExplain />
        </View>
      )}
      {isLocalBankMethod && (
        <Card>
          <CertifiedBankView certifiedBankMessage={certifiedBankMessage} />
        </Card>
      )}
    </View>
  );
}

/**
 * Hidden overflow lets the rounded corners of the transfer box cut the coloured rows inside it as
 * well.
 */
const styles = StyleSheet.create({
  transfer: { marginBottom: 12, borderRadius: 4, overflow: 'hidden', backgroundColor: COLORS.white },
  words: { paddingHorizontal: 16, paddingBottom: 16 },
  notice: { marginBottom: 12 },
});
