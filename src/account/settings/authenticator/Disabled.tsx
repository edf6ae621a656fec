/*
 * Offers to enable an authenticator: the button asks for its info, and when that is in the slice
 * the wizard takes the place of the text. The current step is local to the wizard, while
 * submitting and cancelling go through actions.
 */
import { useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { translate } from '@/i18n';
import { useOwnWayBack } from '@/navigation';
import { Button } from '@/ui/kit/Button';
import { VText } from '@/ui/kit/VText';
import { cancelAuthenticatorAuth, getAuthenticatorInfo, startEnableAuthenticatorAuth } from './actions';
import { EnableWizard } from './EnableWizard';
import type { AuthenticatorInfo } from './records';
import { authenticatorAuth } from './slice';

/** The way to an authenticator, for who has none. */
export function Disabled() {
  const dispatch = useDispatch();
  const { enabling, authenticatorInfo, gettingInfo } = useSelector(authenticatorAuth.select);
  // Both are needed: the wizard cannot be drawn without the info, and the info alone does not open
  // it.
  if (enabling && authenticatorInfo) return <OpenWizard authenticatorInfo={authenticatorInfo} />;
  return (
    <>
      <VText color="text600">{translate('authenticator_off_text')}</VText>
      <Button
        fullWidth
        title={translate('enable_authenticator_now')}
        loading={gettingInfo}
        onPress={() => dispatch(getAuthenticatorInfo())}
      />
    </>
  );
}

/**
 * A component of its own, so that the step and the way back exist while the wizard is open; each
 * opening starts at step 0.
 */
function OpenWizard({ authenticatorInfo }: { authenticatorInfo: AuthenticatorInfo }) {
  const dispatch = useDispatch();
  const { submitting } = useSelector(authenticatorAuth.select);
  const [step, setStep] = useState(0);
  const cancel = () => void dispatch(cancelAuthenticatorAuth());
  // Back goes one step down, from 2 to 1 to 0, and from 0 it cancels the whole attempt.
  useOwnWayBack(step > 0 ? () => setStep(step - 1) : cancel);
  return (
    <EnableWizard
      {...{ step, authenticatorInfo, submitting }}
      onNext={() => setStep(step + 1)}
      onSubmit={values => dispatch(startEnableAuthenticatorAuth(values))}
      onCancel={cancel}
    />
  );
}
