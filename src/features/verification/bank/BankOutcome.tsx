/*
 * Draws the two results that the bank page shows in place of its form: an account that is being
 * checked or is verified, and a refusal for good. Neither reads the store. BankOutcome works from
 * the record it is given, and BankRefused gets its onClick from the modal wrapper around it.
 */
import { translate } from '@/i18n';
import { Button } from '@/ui/kit/Button';
import { Fact, Facts } from '@/ui/shared/Facts';
import { withChatSelectorModal } from '../contact-support';
import { ToLevels } from '../ToLevels';
import { VerificationPage } from '../VerificationPage';
import type { BankVerificationRecord } from './records';

/** The account is being looked at, or is the user's own. */
export function BankOutcome({ record }: { record: BankVerificationRecord }) {
  // Whatever isn't 'verified' reads as still being checked, so a caller has to keep rejected
  // records away from here.
  const isVerified = record.status === 'verified';
  // A record with only a bank name or only a number shows neither.
  return (
    <VerificationPage
      testID="bank-outcome"
      title={translate(isVerified ? 'bank_verified' : 'bank_verifying')}
      description={translate(isVerified ? 'bank_verified_next' : 'bank_verifying_next')}
      nextStep={<ToLevels />}
    >
      {record.bank_name && record.account_number && (
        <Facts>
          <Fact label={translate('bank_name')}>{record.bank_name}</Fact>
          <Fact label={translate('bank_account_number')}>{record.account_number}</Fact>
        </Facts>
      )}
    </VerificationPage>
  );
}

/** No further account is taken; people can still help. */
export const BankRefused = withChatSelectorModal(({ onClick }: { onClick(): void }) => (
  <VerificationPage
    testID="bank-refused"
    title={translate('bank_refused')}
    description={translate('bank_verification_over_mismatched')}
    nextStep={<Button fullWidth title={translate('contact_support')} onPress={onClick} />}
  />
));
