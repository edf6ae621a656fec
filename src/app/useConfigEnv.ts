import { useCallback, useEffect, useState } from 'react';
import { gtmTracker, reportError } from '@/core/analytics';
import { findReachableDomain, saveActiveDomain } from '@/core/env/apiDomains';
import { loadServerEnv } from '@/core/env/loadServerEnv';
import { type AppStore, assignStore, createAppStore } from '@/core/store';
import { readMarket } from '@/navigation/router/market';
import { browserPage } from '@/platform/browserPage';
import { hideSplashScreen } from '@/platform/splash';
import { isNativeApp, isTestEnv, isWeb } from '@/platform/target';
import { rollbackOldVersion } from '@/platform/updates';
import type { Face } from './faces/record';

interface ConfigState {
  face?: Face;
  appStore?: AppStore;
  rehydrateStore?: () => Promise<void>;
  /** Why the last load failed. */
  error?: Error;
}

/** Loads what the app cannot start without: the server environment, the code of this face and the store. */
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
      await hideSplashScreen();
    }
  }, []);

  useEffect(() => void loadConfigs(), [loadConfigs]);
  return { ...state, loadConfigs };
}

async function load(): Promise<ConfigState> {
  // The code comes while the servers answer.
  const [{ face }] = await Promise.all([loadFace(), loadFromAnyDomain()]);
  return { face, ...openStore(face) };
}

const loadFace = (): Promise<{ face: Face }> => (isNativeApp ? import('./faces/phone') : import('./faces/website'));

async function loadFromAnyDomain() {
  // A link to the website says in which market and language it wants to be read.
  const { country, locale } = isWeb ? readMarket(browserPage.current().address) : {};
  try {
    return await loadServerEnv(country, locale);
  } catch (error) {
    if (isTestEnv) throw error;
    const domain = await findReachableDomain();
    if (domain) await saveActiveDomain(domain);
    return loadServerEnv(country, locale);
  }
}

let opened: ReturnType<typeof createAppStore> | undefined;

/** One store as long as the app runs. Its first state reads the server environment, which is there by now. */
function openStore({ features }: Face) {
  opened ??= createAppStore({ features, report: reportError, middlewares: isWeb ? [gtmTracker.middleware] : [] });
  assignStore(opened.appStore);
  return opened;
}
