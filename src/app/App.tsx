/*
 * Starts the program in stages: `useConfigEnv` supplies the face and the store, the saved state is
 * restored, the user's data is requested, and the face is opened before anything of it is drawn.
 * Until then a starting screen is shown, or an error screen with a retry. Listeners for leaving,
 * updates and performance tests are tied to the store and begin as soon as it exists.
 */
import { useEffect, useState } from 'react';
import { StatusBar } from 'react-native';
import { Provider } from 'react-redux';
import { reportError } from '@/core/analytics';
import { NativeAppActions } from '@/core/app-state/actions';
import { initUserData } from '@/core/session/actions';
import type { AppStore } from '@/core/store';
import { useCodePushMetaData } from '@/navigation/phone/useCodePushMetaData';
import { listenLeaving } from '@/platform/leaving';
import { isAndroid, isNativeApp, isTestPerfEnv } from '@/platform/target';
import { listenPendingUpdate } from '@/platform/updates';
import { COLORS } from '@/ui/kit/config/colors';
import { VToast } from '@/ui/toast/VToast';
import { ErrorScreen } from './ErrorScreen';
import { Starting } from './Starting';
import { tellMissingLanguage } from './tellMissingLanguage';
import { useConfigEnv } from './useConfigEnv';

/** The exchange: waits for what it cannot start without, then draws its face. */
export function App() {
  const { face, appStore, rehydrateStore, error, loadConfigs } = useConfigEnv();
  const [isOpen, setOpen] = useState(false);

  useEffect(() => {
    // The three can arrive in different renders; the effect runs again with each and goes on when
    // all are there.
    if (!face || !appStore || !rehydrateStore) return;
    const open = async () => {
      // Restoring comes first, so that `initUserData` and the face meet the saved state and are
      // not overwritten by it.
      await rehydrateStore();
      appStore.dispatch(initUserData());
      await face.open(appStore);
      // Comes last because it lets `face.Root` be drawn, which must not happen before `face.open`
      // has finished.
      setOpen(true);
    };
    open().catch(reportError);
  }, [face, appStore, rehydrateStore]);

  // What `listenLeaving` returns becomes the cleanup, so a new store does not leave the old
  // listener behind.
  useEffect(() => appStore && listenLeaving(() => void appStore.flush()), [appStore]);
  useEffect(() => {
    if (isOpen) void tellMissingLanguage();
  }, [isOpen]);
  useUpdates(appStore);
  usePerfTesting(appStore);

  // Checked before the starting screen, since a failed load also leaves the face or the store
  // empty and would otherwise show as endless starting.
  if (error) return <ErrorScreen message={error.message} onRetry={loadConfigs} />;
  if (!face || !appStore || !isOpen) return <Starting />;
  return (
    <>
      <StatusBar barStyle="light-content" backgroundColor={COLORS.violet1000} />
      <Provider store={appStore}>
        <face.Root />
      </Provider>
      <VToast />
    </>
  );
}

/** Knows the over-the-air update that is running, and the one that waits for a restart. */
function useUpdates(store?: AppStore) {
  useCodePushMetaData();
  useEffect(() => {
    if (!isNativeApp || !store) return;
    return listenPendingUpdate(update => store.dispatch(NativeAppActions.setCodePushPendingVersion(update)));
  }, [store]);
}

function usePerfTesting(store?: AppStore) {
  useEffect(() => {
    if (!isTestPerfEnv || !store) return;
    // The module is loaded on demand, so other builds do not fetch it. The promise is kept for the
    // cleanup: if the effect ends before the import does, the disconnect waits for the socket.
    const connection = import('./perfSocket').then(({ connectToPerfSocket }) =>
      connectToPerfSocket(isAndroid, value => store.dispatch(NativeAppActions.setPerfTestingValue(value))),
    );
    return () => void connection.then(socket => socket.disconnect());
  }, [store]);
}
