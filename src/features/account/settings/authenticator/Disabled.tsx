/*
 * Shows an invitation to turn the authenticator on, or the wizard once there is a key to set up.
 * The button asks for the key, and its arrival in the slice brings the wizard. Steps are moved
 * through goTo; submitting and cancelling go out as actions.
 */
import { useDispatch, useSelector } from 'react-redux';
import { translate } from '@/i18n';
import { useOwnWayBack } from '@/navigation';
import { Button } from '@/ui/kit/Button';
import { VText } from '@/ui/kit/VText';
import { cancelAuthenticatorAuth, getAuthenticatorInfo, startEnableAuthenticatorAuth } from './actions';
import { EnableWizard } from './EnableWizard';
import { authenticatorAuth } from './slice';
import type { useWizardStep } from './useWizardStep';

/** The way to an authenticator, for who has none. */
export function Disabled({ step, goTo }: ReturnType<typeof useWizardStep>) {
  const dispatch = useDispatch();
  const { enabling, authenticatorInfo, gettingInfo, submitting } = useSelector(authenticatorAuth.select);
  // While the wizard is open, back means one step back: from 2 to 1. On the first step goTo gets
  // -1. The hook stands above the early return because hooks must run in the same order at each
  // render.
  useOwnWayBack(enabling ? () => goTo(step - 1) : undefined);
  if (enabling && authenticatorInfo)
    return (
      <EnableWizard
        {...{ step, authenticatorInfo, submitting }}
        onNext={() => goTo(step + 1)}
        onSubmit={values => dispatch(startEnableAuthenticatorAuth(values))}
        onCancel={() => dispatch(cancelAuthenticatorAuth())}
      />
    );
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
