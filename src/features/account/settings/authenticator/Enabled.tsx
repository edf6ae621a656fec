/*
 * Shows either the form that turns the authenticator off or a text with the switch for trusted
 * devices. The slice's disabling flag chooses: the page's button sets it, and the way out here
 * clears it. The code typed into the form goes out as an action.
 */
import { useDispatch, useSelector } from 'react-redux';
import { selectAsksOnTrustedDevices, selectUserTouchIdEnabled } from '@/core/session';
import { translate } from '@/i18n';
import { VText } from '@/ui/kit/VText';
import { WayOut } from '@/ui/kit/WayOut';
import { TrustedWithdrawalOtpRequiredToggle } from '../ask-otp';
import { CodeForm } from '../CodeForm';
import { setVisibleDisableForm, submitDisableAuthenticatorAuth } from './actions';
import { authenticatorAuth } from './slice';

/** What can be done while the authenticator is on. */
export function Enabled() {
  const dispatch = useDispatch();
  // While submitting is true the way out is locked too, so the form can't be left in the middle of
  // a request.
  const { disabling, submitting } = useSelector(authenticatorAuth.select);
  // Anything but true, such as a value that isn't known, shows the switch as off.
  const asksOnTrusted = useSelector(selectAsksOnTrustedDevices);
  const hasTouchId = useSelector(selectUserTouchIdEnabled);
  // Takes the place of the whole view, so the switch can't open its own code dialog beside this
  // form.
  if (disabling)
    return (
      <>
        <VText color="text600">
          {translate(hasTouchId ? 'authenticator_turn_off_guide_touch_id' : 'authenticator_turn_off_guide')}
        </VText>
        <VText type="l4" color="text600">
          {translate('money_stops_then')}
        </VText>
        <CodeForm
          button={translate('authenticator_turn_off')}
          submitting={submitting}
          onSubmit={values => dispatch(submitDisableAuthenticatorAuth(values))}
        />
        <WayOut
          title={translate('authenticator_leave_on')}
          disabled={submitting}
          onPress={() => dispatch(setVisibleDisableForm(false))}
        />
      </>
    );
  return (
    <>
      <VText color="text600">{translate('authenticator_on_text')}</VText>
      <TrustedWithdrawalOtpRequiredToggle
        trustedWithdrawalOtpRequired={asksOnTrusted === true}
        submitting={submitting}
      />
    </>
  );
}
