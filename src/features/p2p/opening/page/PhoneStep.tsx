import { PhoneVerifyWizard } from '@/features/verification/phone';
import { translate } from '@/i18n';
import { StepFrame } from '../step-frame';

/** The number is proven here, in the middle of the opening: with it the trade goes on by itself. */
export const PhoneStep = ({ country }: { country: string }) => (
  <StepFrame
    testID="verify-phone"
    title={translate('trade_verify_phone')}
    description={translate('account_phone_is_required')}
    nextStep={null}
  >
    <PhoneVerifyWizard forTransaction basedLayout country={country} />
  </StepFrame>
);
