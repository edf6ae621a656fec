import { useEffect, useRef } from 'react';
import { useServerEnv } from '@/core/env';
import { loadServerEnv } from '@/core/env/loadServerEnv';
import { useIntervalEffect } from '@/core/hooks';
import { useStateGo } from '@/core/location';
import { browserPage } from '@/platform/browserPage';
import { isWeb } from '@/platform/target';

const PAUSE = 30_000;

/** Asks now and then whether the exchange is open again, and leads on as soon as it is. */
export function useReopening() {
  const stateGo = useStateGo();
  const isClosed = useServerEnv('maintenance_mode', false);
  const wasClosed = useRef(isClosed);
  const country = useServerEnv('current_country');
  const locale = useServerEnv('locale');
  const ask = () => void loadServerEnv(country, locale).catch(() => {}); // the next time, then
  useIntervalEffect(ask, { interval: PAUSE, shouldRunEffect: isClosed });
  useEffect(() => {
    if (isClosed || !wasClosed.current) return;
    // The website kept the address of the page that was wanted.
    if (isWeb) browserPage.load(browserPage.current().address);
    else stateGo({ type: 'root.landing', payload: { mode: 'home' } });
  }, [isClosed, stateGo]);
}
