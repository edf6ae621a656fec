import { useEffect } from 'react';
import { sendEventLog } from '@/core/analytics';
import { useServerEnv } from '@/core/env';
import { useLocationQuery } from '@/navigation';
import { isMobileApp } from '@/platform/target';
import { MobileHomeView } from './MobileHomeView';
import { UnsubscribePopup } from './sections';
import { WebHomeView } from './WebHomeView';

/** The front page of the face that is running. */
export function HomeChooser() {
  useEffect(() => sendEventLog('view_homepage'), []);
  const country = useServerEnv('current_country');
  return (
    <>
      {/* Prices, posts and pictures are those of a market: in another one the page begins anew. */}
      {isMobileApp ? <MobileHomeView key={country} /> : <WebHomeView />}
      {useLocationQuery().unsubscribe_daily_price ? <UnsubscribePopup /> : null}
    </>
  );
}
