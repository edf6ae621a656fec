import { useEffect } from 'react';
import { useDispatch } from 'react-redux';
import { host } from '@/platform/host';
import { isWebviewApp } from '@/platform/target';
import { initGoogleApi } from '../actions';
import { useIsGoogleApiInitiating } from '../hooks';
import { SimpleSocialLoginButton, type SocialLoginButtonProps } from './SimpleSocialLoginButton';

/** Makes Google's page ready as soon as the button can be seen. The older phone app does that itself. */
export function GoogleLoginButton({ disabled, ...button }: SocialLoginButtonProps) {
  const dispatch = useDispatch();
  const isInitiating = useIsGoogleApiInitiating();
  useEffect(() => {
    if (!isWebviewApp || host.isOauthOnMobileSupported) dispatch(initGoogleApi());
  }, [dispatch]);
  return (
    <SimpleSocialLoginButton {...button} disabled={disabled || (isInitiating && !host.isOauthOnMobileSupported)} />
  );
}
