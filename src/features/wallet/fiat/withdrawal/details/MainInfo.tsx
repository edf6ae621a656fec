/*
 * Lists the facts of a withdrawal in one card, leaving out the rows for which the record has no
 * value. The account rows come from the same AccountFacts that the confirm sheet uses, so both
 * show the account alike.
 */
import { formatFiatAmount } from '@/core/amounts';
import { formatDateTime } from '@/core/dates';
import { translate } from '@/i18n';
import { CopiableArea } from '@/ui/classic/CopiableArea';
import { Card } from '@/ui/kit/Card';
import { Status } from '@/ui/kit/Status';
import { Fact, Facts } from '@/ui/shared/Facts';
import { AccountFacts } from '../confirm/AccountFacts';
import { CopiableFiatAmount } from '../confirm/CopiableFiatAmount';
import type { FiatWithdrawal } from '../records';
import { fiatWithdrawalStatusClassV2, getStatusTitle } from '../standing';
import { feeOf } from './rules';

/** What there is to know about a withdrawal, also long after it is over. */
export function MainInfo({ fiatWithdrawal }: { fiatWithdrawal: FiatWithdrawal }) {
  // fiat_amount is shown here before the fee, unlike in the page head, which subtracts it. For 500
  // with a fee of 20 this card lists 500 and 20, and the head says 480.
  const { id, status, status_explanation, withdrawal_details, fiat_amount, currency } = fiatWithdrawal;
  // Without a processed time the row for the end is left out; the creation time is shown in any
  // case.
  const { created_at_timestamp, processed_at_timestamp } = fiatWithdrawal;
  // The same feeOf feeds the head, so the fee listed here is the one subtracted there.
  const fee = feeOf(fiatWithdrawal);
  return (
    <Card testID="withdrawal-facts">
      <Facts>
        <Fact label={translate('status')}>
          <Status size="medium" type={fiatWithdrawalStatusClassV2(status)} text={getStatusTitle(fiatWithdrawal)} />
        </Fact>
        {status_explanation && <Fact label={translate('reason')}>{status_explanation}</Fact>}
        <Fact label={translate('fiat_deposit_amount')}>
          <CopiableFiatAmount sm bold value={fiat_amount} currency={currency} testID="withdrawal-amount" />
        </Fact>
        {fee && <Fact label={translate('fee')}>{formatFiatAmount(fee, currency, { unitFormat: 'unit' })}</Fact>}
        <AccountFacts details={withdrawal_details} />
        <Fact label={translate('creation_time')}>{formatDateTime(created_at_timestamp)}</Fact>
        {processed_at_timestamp && (
          <Fact label={translate('fiat_deposit_over_at')}>{formatDateTime(processed_at_timestamp)}</Fact>
        )}
        <Fact label={translate('investment_ref')}>
          <CopiableArea inline value={id} name={translate('investment_ref')} testID="withdrawal-id" />
        </Fact>
      </Facts>
    </Card>
  );
}
