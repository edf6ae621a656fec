/*
 * Turns a deposit into a history row with its amount, its status and a link to its details. A
 * deposit that is locked until its ownership is proved also gets a button, which hands the whole
 * deposit back to the list.
 */
import { translate } from '@/i18n';
import { Lozenge } from '@/ui/classic/Lozenge';
import { Button } from '@/ui/kit/Button';
import { arrivingOf, type FiatDeposit, standingOfDeposit } from '../../../fiat/deposit/records';
import { HistoryRow } from '../history-list/HistoryRow';
import { statusType } from '../statusType';

interface Props {
  fiatDeposit: FiatDeposit;
  openOwnershipProofDialog(fiatDeposit: FiatDeposit): void;
}

/** One deposit; a press opens its page. */
export function FiatDepositItem({ fiatDeposit, openOwnershipProofDialog }: Props) {
  const { id, ref, from_bank_name, currency, created_at_timestamp } = fiatDeposit;
  // This one value chooses the colour, the words and whether the button shows. It is derived from
  // the deposit and may differ from the raw `status`.
  const status = standingOfDeposit(fiatDeposit);
  return (
    <HistoryRow
      title={from_bank_name || ref}
      createdAt={created_at_timestamp}
      amount={arrivingOf(fiatDeposit)}
      currency={currency}
      status={<Lozenge variant={statusType(status)}>{translate(`status_${status}`)}</Lozenge>}
      page={{ type: 'root.fiatDepositDetails', payload: { id } }}
    >
      {status === 'locked_due_to_unverified_ownership' && (
        <Button
          size="small"
          type="light"
          title={translate('fiat_deposit_ownership_proof_dialog_title')}
          onPress={() => openOwnershipProofDialog(fiatDeposit)}
        />
      )}
    </HistoryRow>
  );
}
