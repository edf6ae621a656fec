/*
 * Shows the last sheet before a fiat withdrawal is sent: the amount that arrives, the account it
 * goes to, and a button that carries the full amount. Pressing the button dispatches one of two
 * actions with the same payload, chosen by the checkbox that lets another user pay. The saga in
 * routine.ts does the sending, and the submitting flag of the slice comes back here as the
 * button's loading state and as a lock on the checkbox.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { type Amount, formatFiatAmount, subtract, withdrawalTerms } from '@/core/amounts';
import { getCountryCodesByCurrency, getShowDelayMessage } from '@/core/payment-accounts';
import { translate } from '@/i18n';
import { isTestEnv } from '@/platform/target';
import { useSheet } from '@/ui/base/modal/useSheet';
import { AlertSection } from '@/ui/kit/AlertSection';
import { BottomSheet } from '@/ui/kit/BottomSheet';
import { VText } from '@/ui/kit/VText';
import type { FiatWithdrawalDetail } from '../records';
import { confirmFiatWithdrawal, prepareAwaitingFiatWithdrawal } from './actions';
import { PaidByUser, useMayBePaidByUser } from './PaidByUser';
import { withdrawalFiatWizardConfirm } from './slice';
import { WhereItGoes } from './WhereItGoes';

interface FiatWithdrawalConfirmProps {
  currency: string;
  withdrawalType: string;
  /**
   * fiat_amount is the amount before the fee; it goes to the server unchanged.
   */
  fiatWithdrawal: { fiat_amount: string; account: FiatWithdrawalDetail };
  /** By the bank's name, in words. */
  withdrawalDurations: Record<string, string>;
  onClose(): void;
}

/** Everything once more. Only this button sends, and it names the amount. */
export function FiatWithdrawalConfirm({ currency, withdrawalType, ...props }: FiatWithdrawalConfirmProps) {
  const { fiatWithdrawal, withdrawalDurations, onClose } = props;
  const dispatch = useDispatch();
  const { submitting } = useSelector(withdrawalFiatWizardConfirm.select);
  const mayBePaidByUser = useMayBePaidByUser(currency);
  // Kept only in this component, so each newly mounted sheet starts with the ordinary way of
  // payment.
  const [isPaidByUser, setPaidByUser] = useState(false);
  const { fiat_amount, account } = fiatWithdrawal;
  // A currency without terms, or terms without a fee, counts as fee 0. With 500 and a fee of 20
  // the sheet shows 480 as what the user gets, while the button still says 500. With fee 0 it
  // shows 500 and leaves the fee row out.
  const { fee = 0 } = withdrawalTerms(currency) ?? {};
  const inWords = (amount: Amount) => formatFiatAmount(amount, currency, { unitFormat: 'unit' });
  const submit = () => {
    const send = isPaidByUser ? prepareAwaitingFiatWithdrawal : confirmFiatWithdrawal;
    // The fee is not sent, and only the account's id goes along, not its details.
    dispatch(send({ currency, fiat_amount, withdrawal_type: withdrawalType, fiat_withdrawal_detail_id: account.id }));
  };
  return (
    <BottomSheet
      ref={useSheet(true)}
      testID="check-fiat-withdrawal"
      title={translate('fiat_withdrawal_check')}
      scroll
      backDropClosable={false}
      animation={!isTestEnv}
      onClose={onClose}
      actionButtons={[
        {
          testID: 'btn-confirm-withdrawal',
          title: translate('fiat_withdrawal_submit', { amount: inWords(fiat_amount) }),
          loading: submitting,
          onPress: submit,
        },
      ]}
    >
      <View style={styles.body}>
        <View>
          <VText color="text500">{translate('fiat_withdrawal_you_get')}</VText>
          <VText type="d4">{inWords(subtract(fiat_amount, fee))}</VText>
        </View>
        <WhereItGoes
          details={account.details}
          fee={fee ? inWords(fee) : undefined}
          duration={isPaidByUser ? undefined : withdrawalDurations[account.details.bank_name ?? '']}
        />
        {getCountryCodesByCurrency(currency).includes('vn') && getShowDelayMessage(account) && (
          <AlertSection type="warning" hideCloseBtn content={translate('fiat_deposit_banks_rest')} />
        )}
        {mayBePaidByUser && <PaidByUser isChosen={isPaidByUser} disabled={submitting} onChange={setPaidByUser} />}
      </View>
    </BottomSheet>
  );
}

const styles = StyleSheet.create({ body: { gap: 16 } });
