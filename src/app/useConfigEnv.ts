import { useCallback, useEffect, useState } from 'react';
import { reportError } from '@/core/analytics';
import { findReachableDomain } from '@/core/env/apiDomains';
import { nextServerEnv } from '@/core/env/loadServerEnv';
import { hideSplashScreen } from '@/platform/splash';
import { rollbackOldVersion } from '@/platform/updates';
import { type Loaded, load } from './load';

/** What was loaded, or why it was not. */
type ConfigState = Partial<Loaded> & { error?: Error };

export function useConfigEnv() {
  const [state, setState] = useState<ConfigState>({});

  const loadConfigs = useCallback(async (rollbackOnFailure = false) => {
    try {
      setState(await load());
    } catch (error) {
      // An update may have brought the fault; a blocked domain is reported by the search for another.
      if (rollbackOnFailure) rollbackOldVersion('rollback_old_version').catch(reportError);
      void findReachableDomain();
      setState({ error: error as Error });
      void nextServerEnv().then(() => loadConfigs()); // an answer that comes now opens the app by itself
      await hideSplashScreen();
    }
  }, []);

  useEffect(() => void loadConfigs(), [loadConfigs]);
  return { ...state, loadConfigs };
}
