/*
 * Draws the first stage of the bank form: the messages about the last try, and below them the
 * account's fields. It keeps no values itself, as VerificationBody takes them from the Formik
 * context and onNext submits the whole form.
 */
import { translate } from '@/i18n';
import { Button } from '@/ui/kit/Button';
import { VerificationPage } from '../../VerificationPage';
import { FormMessages } from './FormMessages';
import type { StageProps } from './stage';
import { VerificationBody } from './VerificationBody';

/** Which account it is. Where a proof is needed, that comes next. */
export function BankStep({ supportedBanks, realName, needProof, submitting, onNext }: StageProps) {
  // With needProof a press opens the next stage and sends nothing, so the button says 'continue'.
  return (
    <VerificationPage
      testID="bank-verification"
      title={translate('kyc_verify_bank')}
      description={translate('bank_verification_intro')}
      nextStep={
        <Button fullWidth loading={submitting} title={translate(needProof ? 'continue' : 'verify')} onPress={onNext} />
      }
    >
      <FormMessages />
      <VerificationBody supportedBanks={supportedBanks} realName={realName} />
    </VerificationPage>
  );
}
