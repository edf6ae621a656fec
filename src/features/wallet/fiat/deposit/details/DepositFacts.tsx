/*
 * Lists the standing, amounts, times and reference of a deposit in one card, leaving out rows that
 * have no value. The fee comes from the deposit itself once a settled amount is known, and from
 * the fee selector until then. The status has two looks, chosen by a setting of the user, and the
 * older one can carry a link for proving ownership.
 */
import type { ReactNode } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { type Amount, formatFiatAmount, subtract } from '@/core/amounts';
import { formatDateTime } from '@/core/dates';
import { selectUserP2PV2Enabled } from '@/core/session';
import { translate, withColon } from '@/i18n';
import type { TextKey } from '@/i18n/words';
import { CopiableArea } from '@/ui/classic/CopiableArea';
import { Link } from '@/ui/classic/Link';
import { Lozenge } from '@/ui/classic/Lozenge';
import { Card } from '@/ui/kit/Card';
import { Status } from '@/ui/kit/Status';
import { Fact, Facts } from '@/ui/shared/Facts';
import { statusType, statusTypeV2 } from '../../../dashboard/histories';
import { openOwnershipProofDialog } from '../../../dashboard/histories/fiat-deposits/actions';
import { createDepositFeeSelector } from '../amount/depositFee';
import { type FiatDeposit, standingOfDeposit } from '../records';
import { withoutMarker } from './paymentFailed';
import { ruleOf } from './statusRules';

/** What there is to know about a deposit, also long after it is over. */
export function DepositFacts({ fiatDeposit }: { fiatDeposit: FiatDeposit }) {
  const { ref, status, currency, fiat_amount, settled_amount, status_explanation } = fiatDeposit;
  const { created_at_timestamp, processed_at_timestamp } = fiatDeposit;
  // Read on each render, even where the settled amount decides, because a hook may not be called
  // conditionally. Of 100,000 with 99,000 settled, the fee shown is 1,000 whatever this selector
  // says.
  const usualFee = useSelector(createDepositFeeSelector(fiat_amount, currency));
  // Fees change: of money that has arrived, what was kept is known.
  const fee = settled_amount ? subtract(fiat_amount, settled_amount) || undefined : usualFee;
  // Binds the deposit's own currency, so that the amount and the fee are written alike.
  const money = (amount: Amount) => formatFiatAmount(amount, currency, { unitFormat: 'unit' });
  return (
    <Card testID="deposit-facts">
      <Facts>
        <Row label="status">
          <DepositStatus fiatDeposit={fiatDeposit} />
        </Row>
        {status_explanation && <Row label="reason">{withoutMarker(status_explanation)}</Row>}
        <Row label="fiat_deposit_amount">{money(fiat_amount)}</Row>
        {fee && ruleOf(status).end !== 'stopped' && <Row label="fiat_deposit_fee">{money(fee)}</Row>}
        <Row label="creation_time">{formatDateTime(created_at_timestamp)}</Row>
        {processed_at_timestamp && <Row label="fiat_deposit_over_at">{formatDateTime(processed_at_timestamp)}</Row>}
        <Row label="investment_ref">
          <CopiableArea inline value={ref} name={translate('investment_ref')} testID="deposit-ref" />
        </Row>
      </Facts>
    </Card>
  );
}

const Row = ({ label, children }: { label: TextKey; children: ReactNode }) => (
  <Fact label={withColon(translate(label))}>{children}</Fact>
);

function DepositStatus({ fiatDeposit }: { fiatDeposit: FiatDeposit }) {
  const dispatch = useDispatch();
  const isNewer = useSelector(selectUserP2PV2Enabled);
  // The label goes by the standing worked out from the deposit, whereas the fee row above goes by
  // the raw `status`.
  const status = standingOfDeposit(fiatDeposit);
  const words = translate(`status_${status}`);
  // Returns before the link for proving ownership is reached. NextStep dispatches the same action
  // from a button of its own, so the proof doesn't hang on this link.
  if (isNewer) return <Status size="medium" type={statusTypeV2(status)} text={words} />;
  return (
    <>
      <Lozenge variant={statusType(status)}>{words}</Lozenge>
      {status === 'locked_due_to_unverified_ownership' && (
        <Link onClick={() => dispatch(openOwnershipProofDialog(fiatDeposit))}>
          {translate('fiat_deposit_ownership_proof_dialog_title')}
        </Link>
      )}
    </>
  );
}
