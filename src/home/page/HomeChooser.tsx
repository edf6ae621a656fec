/*
 * Draws the home view for the running platform, and over it the unsubscribe popup when the address
 * asks for it.
 */
import { useEffect } from 'react';
import { sendEventLog } from '@/core/analytics';
import { useLocationQuery } from '@/navigation';
import { isMobileApp } from '@/platform/target';
import { MobileHomeView } from './MobileHomeView';
import { UnsubscribePopup } from './sections';
import { WebHomeView } from './WebHomeView';

/** The front page of the face that is running. */
export function HomeChooser() {
  // The empty list keeps this to one event per mount, not one per draw.
  useEffect(() => sendEventLog('view_homepage'), []);
  // `useLocationQuery` is a hook: it must stay outside the branches, so that it runs at every
  // draw.
  return (
    <>
      {isMobileApp ? <MobileHomeView /> : <WebHomeView />}
      {useLocationQuery().unsubscribe_daily_price ? <UnsubscribePopup /> : null}
    </>
  );
}
