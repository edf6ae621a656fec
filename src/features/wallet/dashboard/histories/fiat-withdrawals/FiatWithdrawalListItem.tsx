/*
 * Draws a withdrawal as a history row with its bank, time, amount and status, and below them the
 * steps that are still open to its user. Which steps show depends on the record: the server's
 * `cancellable` flag, a confirmation id, or a status that allows another account. The row changes
 * nothing itself; it calls the handlers of its parent.
 */
import { StyleSheet, View } from 'react-native';
import { translate } from '@/i18n';
import { Lozenge } from '@/ui/classic/Lozenge';
import { Button } from '@/ui/kit/Button';
import { CancelWithdrawal } from '../../../fiat/on-its-way';
import type { FiatWithdrawal } from '../../../fiat/withdrawal/records';
import { fiatWithdrawalStatusClass, getStatusTitle, shouldShowProcessingTime } from '../../../fiat/withdrawal/standing';
import { HistoryRow } from '../history-list/HistoryRow';
import { WithdrawalTime } from '../history-list/WithdrawalTime';

interface Props {
  fiatWithdrawal: FiatWithdrawal;
  /** The server is asked to take it back. */
  isCancelling: boolean;
  onCancelFiatWithdrawal(): void;
  /**
   * Called only from the button that a set `action_confirmation_id` brings up.
   */
  onConfirmFiatWithdrawal(): void;
  /** Chooses another account. Only where there is a dialog for it. */
  onUpdateFiatWithdrawal?(): void;
}

/** One withdrawal, and what its user can still do; a press opens its page. */
export function FiatWithdrawalListItem({ fiatWithdrawal, isCancelling, ...on }: Props) {
  const { id, fiat_amount, currency, status, created_at_timestamp, withdrawal_details, cancellable } = fiatWithdrawal;
  // The number may be missing, and the empty default keeps `slice` from failing. Bank `ACB` with
  // number `1903366` gives the title `ACB ••3366`; without a bank name a general title is used and
  // the number is not shown.
  const { bank_name, bank_account_number = '' } = withdrawal_details;
  // An id that is set means there is a confirmation to go to; the parent uses the same id as its
  // target.
  const isToConfirm = !!fiatWithdrawal.action_confirmation_id;
  // Needs both the handler and one of these two statuses, so a parent without a dialog shows no
  // such button.
  const canUpdate = on.onUpdateFiatWithdrawal && (status === 'error' || status === 'awaiting_unconfirmed');
  // Shared by the three buttons, so none of them can be pressed while the cancellation is on its
  // way. `as const` keeps the size a literal type, where a plain object would widen it to
  // `string`.
  const button = { size: 'extra-small', disabled: isCancelling } as const;
  return (
    <HistoryRow
      title={
        bank_name
          ? `${bank_name} ••${bank_account_number.slice(-4)}`
          : translate('transaction_fiat_withdrawal_operation')
      }
      createdAt={created_at_timestamp}
      time={
        <WithdrawalTime
          withdrawal={fiatWithdrawal}
          isUnderWay={shouldShowProcessingTime(status)}
          hasArrived={status === 'delivered'}
        />
      }
      amount={fiat_amount}
      currency={currency}
      status={
        <Lozenge variant={`${fiatWithdrawalStatusClass(status)}-light`}>{getStatusTitle(fiatWithdrawal)}</Lozenge>
      }
      page={{ type: 'root.fiatWithdrawalDetails', payload: { id } }}
    >
      {(cancellable || isToConfirm || canUpdate) && (
        <View style={styles.steps}>
          {cancellable && (
            <CancelWithdrawal
              {...button}
              type="text"
              title={translate('button_cancel')}
              loading={isCancelling}
              onCancel={on.onCancelFiatWithdrawal}
            />
          )}
          {canUpdate && (
            <Button
              {...button}
              type="light"
              title={translate('history_change_account')}
              onPress={on.onUpdateFiatWithdrawal}
            />
          )}
          {isToConfirm && (
            <Button {...button} title={translate('button_confirm')} onPress={on.onConfirmFiatWithdrawal} />
          )}
        </View>
      )}
    </HistoryRow>
  );
}

const styles = StyleSheet.create({ steps: { flexDirection: 'row', justifyContent: 'flex-end', gap: 12 } });
