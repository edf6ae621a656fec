/*
 * Shows one of two views, chosen by remittanceReady alone. While it is false, a warning asks the
 * user to confirm the amount, and the message too if the deposit has a memo. Nothing is remembered
 * here: onReady goes to the confirmation as its onConfirm, and the payment panel takes the card's
 * place only when the caller passes remittanceReady as true.
 */
import { StyleSheet, View } from 'react-native';
import { getShowDelayMessage } from '@/core/payment-accounts';
import { translate } from '@/i18n';
import { AlertSection } from '@/ui/kit/AlertSection';
import { Card } from '@/ui/kit/Card';
import { RemittanceReadinessConfirmation } from '@/ui/shared/readiness/RemittanceReadinessConfirmation';
import { DepositPaymentPanel } from '../payment/DepositPaymentPanel';
import type { FiatDeposit } from '../records';

interface RemittanceStepProps {
  fiatDeposit: FiatDeposit;
  remittanceReady: boolean;
  /**
   * The caller has to answer this by turning remittanceReady true, or the question stays.
   */
  onReady(): void;
}

/** Where to pay; before that, for some, how much and with which message. */
export const RemittanceStep = ({ fiatDeposit, remittanceReady, onReady }: RemittanceStepProps) =>
  remittanceReady ? (
    <DepositPaymentPanel
      currentFiatDeposit={fiatDeposit}
      showDelayMessage={getShowDelayMessage}
      certifiedBankMessage={translate('fiat_deposit_pre_credit_message')}
    />
  ) : (
    <Card size="lg">
      <View style={styles.question}>
        <AlertSection
          type="warning"
          hideCloseBtn
          content={translate(
            fiatDeposit.memo
              ? 'fiat_deposit_confirm_amount_and_memo_instruction'
              : 'fiat_deposit_confirm_amount_instruction',
          )}
        />
        <RemittanceReadinessConfirmation
          fiatAmount={fiatDeposit.fiat_amount}
          currency={fiatDeposit.currency}
          fiatDepositMemo={fiatDeposit.memo ?? undefined}
          onConfirm={onReady}
        />
      </View>
    </Card>
  );

const styles = StyleSheet.create({ question: { gap: 20 } });
