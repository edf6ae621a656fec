/*
 * Joins the sent-link page to the store and the location: the address comes from the location, and
 * pressing send again dispatches a login request for that address.
 */
import { useDispatch } from 'react-redux';
import { useLocationEmail } from '@/navigation';
import { requestLogin } from '../actions';
import { useIsLoginSubmitting } from '../hooks';
import { LoginProceedView } from './LoginProceedView';

/** The link is on its way. */
export function LoginProceed() {
  const dispatch = useDispatch();
  return (
    <LoginProceedView
      loginSubmitting={useIsLoginSubmitting()}
      locationEmail={useLocationEmail()}
      onSendAgain={email => dispatch(requestLogin({ email }))}
    />
  );
}
