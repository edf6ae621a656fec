/*
 * Joins the web page that shows the wheel to the app's own store. A start message from the page
 * leads to `onStart`; once the draw ends, the slot is injected into the page; its win message then
 * leads to `onWin`, and the popup here names the gift.
 */
import { useEffect, useRef } from 'react';
import { setTranslated } from '@/core/env';
import { useIsLoggedIn } from '@/core/session';
import { translate } from '@/i18n';
import { useRouteLocation } from '@/navigation';
import { isOfSite } from '@/platform/isOfSite';
import type { WebPageHandle } from '@/platform/webPageRecord';
import { addDomainIfEligible } from '@/ui/base/pictureAddress';
import { DATA_EMIT_START_SPIN, DATA_EMIT_SUCCESS_SPIN, IN_APP } from '../messages';
import { NoPermissionPopup } from '../NoPermissionPopup';
import { ReturnGiftPopup } from '../ReturnGiftPopup';
import { useLuckyWheel } from '../useLuckyWheel';
import { SpinWheelWebView } from './SpinWheelWebView';
import { useWheelCampaign } from './useWheelCampaign';

/** The same wheel on a phone: the website's page turns, the app asks for the gift and names it. */
export function WheelScreen() {
  useEffect(() => void setTranslated(translate('wheel_title')), []);
  const page = useRef<WebPageHandle>(null);
  const uri = `${addDomainIfEligible(useRouteLocation().pathname)}?${IN_APP}=1`;
  const { optionSpinWheel, giftSelected, onStart, onWin, ...result } = useLuckyWheel(useWheelCampaign());
  const { isDrawing } = optionSpinWheel;
  const isLoggedIn = useIsLoggedIn();
  const isWaiting = useRef(false);
  useEffect(() => {
    // Runs only when a draw has just ended, not on the first render. Gift and end of drawing
    // arrive in one state update, so the slot is known by now: slot 3 injects
    // `window.stopWheelAt?.(3)`, a refused spin injects empty brackets, which only free the
    // button.
    if (isWaiting.current && !isDrawing) page.current?.inject(`window.stopWheelAt?.(${giftSelected ?? ''})`);
    isWaiting.current = isDrawing;
  }, [isDrawing, giftSelected]);

  const handleMessage = (text: string, from: string) => {
    // A start message can spend a turn, so other sites' messages are dropped.
    if (!isOfSite(uri, from)) return;
    if (text === DATA_EMIT_START_SPIN) {
      onStart();
      // The login comes first: no gift is on its way.
      if (!isLoggedIn) page.current?.inject('window.stopWheelAt?.()');
    }
    if (text === DATA_EMIT_SUCCESS_SPIN) onWin();
  };
  return (
    <>
      <SpinWheelWebView ref={page} uri={uri} handleMessage={handleMessage} />
      <ReturnGiftPopup {...result} />
      <NoPermissionPopup />
    </>
  );
}
