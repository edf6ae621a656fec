import { type ReactNode, useEffect, useState } from 'react';
import { useSelector } from 'react-redux';
import { isPublishedFeature } from '@/core/env';
import { useStateGo } from '@/core/location';
import { selectIsUserLoading, useCurrentUser } from '@/core/session';
import { noticeError } from '@/core/toast';
import { translate } from '@/i18n';
import { getWebGameUrl } from '@/navigation/phone/getWebGameUrl';
import { openURL } from '@/platform/openURL';
import { isNativeApp, isWebviewApp } from '@/platform/target';

/** Shows the game to those who may see it. All others are led to the one on the web. */
export function SpinWheelFeatureToggleGuard({ children }: { children: ReactNode }) {
  const stateGo = useStateGo();
  const isPublished = isPublishedFeature('spinwheel_native', useCurrentUser());
  // Who tests the game is known only when the user is there.
  const isUserLoading = useSelector(selectIsUserLoading);
  const [isDecided, setDecided] = useState(false);
  useEffect(() => {
    if (isUserLoading || isDecided) return;
    setDecided(true);
    if (isPublished) return;
    if (isNativeApp || isWebviewApp) stateGo({ type: 'root.gamehub.items', payload: { redirect: true } });
    if (isWebviewApp) noticeError(translate('request_switch_new_version'));
    else void openURL(getWebGameUrl(), isNativeApp ? '_blank' : '_self');
  }, [isUserLoading]);
  return isPublished && children;
}
