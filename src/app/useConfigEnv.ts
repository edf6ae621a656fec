import { useCallback, useEffect, useRef, useState } from 'react';
import { reportError } from '@/core/analytics';
import { findReachableDomain } from '@/core/env/apiDomains';
import { nextServerEnv } from '@/core/env/loadServerEnv';
import { waitForTimeOut } from '@/core/env/timers';
import { hideSplashScreen } from '@/platform/splash';
import { rollbackOldVersion } from '@/platform/updates';
import { type Loaded, load } from './load';

/** What was loaded, or why it was not. */
type ConfigState = Partial<Loaded> & { error?: Error };

/** In ms. */
const LONGEST_PAUSE = 16_000;

/** Looks for a server, slower and slower, until one can be reached. */
async function serverReached(pause = 2000): Promise<void> {
  if (await findReachableDomain()) return;
  await waitForTimeOut(pause);
  await serverReached(Math.min(2 * pause, LONGEST_PAUSE));
}

export function useConfigEnv() {
  const [state, setState] = useState<ConfigState>({});
  const isWaiting = useRef(false);

  const loadConfigs = useCallback(async (rollbackOnFailure = false) => {
    try {
      setState(await load());
    } catch (error) {
      // An update may have brought the fault; a blocked domain is reported by the search for another.
      if (rollbackOnFailure) rollbackOldVersion('rollback_old_version').catch(reportError);
      setState({ error: error as Error });
      // The app opens by itself with an answer that comes late, and when the line is back.
      if (!isWaiting.current) {
        isWaiting.current = true;
        void Promise.race([nextServerEnv(), serverReached()]).then(() => {
          isWaiting.current = false;
          return loadConfigs();
        });
      }
      await hideSplashScreen();
    }
  }, []);

  useEffect(() => void loadConfigs(), [loadConfigs]);
  return { ...state, loadConfigs };
}
