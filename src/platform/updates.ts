/*
 * Starts the app anew, fetches other code when a rollback is asked for, and tells of a downloaded
 * update that waits, all through `expo-updates`. The installed and the waiting update are both put
 * into words by `describe`. Where updates are not enabled, a restart goes through `expo` and a
 * rollback does nothing.
 */
import { reloadAppAsync } from 'expo';
import * as Updates from 'expo-updates';
import type { PendingUpdate, UpdateService } from './records';

/** The publisher writes the label into the update's metadata; an update without one goes by the start of its id. */
const describe = (manifest: Partial<Updates.Manifest>) => {
  const {
    metadata = {},
    runtimeVersion = '',
    id = '',
  } = manifest as {
    metadata?: { label?: string; description?: string };
    runtimeVersion?: string;
    id?: string;
  };
  // `??` falls back only on a missing label, so an empty one stays empty. Without a label, the id
  // `1a2b3c4d-5e6f` gives `1a2b3c4d`.
  return { label: metadata.label ?? id.slice(0, 8), version: runtimeVersion, description: metadata.description ?? '' };
};

export const { hasUpdates, restartApp, rollbackOldVersion, getInstalledUpdate, listenPendingUpdate }: UpdateService = {
  hasUpdates: Updates.isEnabled,
  restartApp: () => (Updates.isEnabled ? Updates.reloadAsync() : reloadAppAsync()),
  async rollbackOldVersion(reason) {
    if (!Updates.isEnabled || Updates.isEmbeddedLaunch) return;
    // The update server decides which older code is sound; it reads the reason with the question.
    await Updates.setExtraParamAsync('rollback', reason);
    const { isAvailable, isRollBackToEmbedded } = await Updates.checkForUpdateAsync();
    if (isAvailable || isRollBackToEmbedded) await Updates.fetchUpdateAsync();
    // Cleared before the reload, so that later checks do not send the reason again.
    await Updates.setExtraParamAsync('rollback', null);
    if (isAvailable || isRollBackToEmbedded) await Updates.reloadAsync();
  },
  getInstalledUpdate: async () =>
    Updates.isEnabled && !Updates.isEmbeddedLaunch ? describe(Updates.manifest) : undefined,
  listenPendingUpdate(handler) {
    const tell = ({ isUpdatePending, downloadedManifest }: typeof Updates.latestContext) => {
      if (!isUpdatePending || !downloadedManifest) return;
      const { version, label } = describe(downloadedManifest);
      handler({ appVersion: version, label } satisfies PendingUpdate);
    };
    // The listener hears only later changes, so an update that is already waiting is told here.
    // The handler may hear of the same update more than once.
    tell(Updates.latestContext);
    const subscription = Updates.addUpdatesStateChangeListener(event => tell(event.context));
    return () => subscription.remove();
  },
};
