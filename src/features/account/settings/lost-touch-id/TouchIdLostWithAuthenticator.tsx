import { useDispatch, useSelector } from 'react-redux';
import { submitDisableTouchId } from '@/core/biometrics/actions';
import { translate } from '@/i18n';
import { CodeForm } from '../CodeForm';
import { touchIdSettings } from '../touch-id';

/** A code of the authenticator app does what the lost phone can't. */
export function TouchIdLostWithAuthenticator() {
  const dispatch = useDispatch();
  const { submitting } = useSelector(touchIdSettings.select);
  return (
    <CodeForm
      button={translate('touch_id_turn_off')}
      submitting={submitting}
      onSubmit={values => dispatch(submitDisableTouchId(values))}
    />
  );
}
