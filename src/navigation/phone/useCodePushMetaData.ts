import { useEffect, useState } from 'react';
import { reportError } from '@/core/analytics';
import { setCodePushVersion } from '@/platform/installedUpdate';
import { getInstalledUpdate } from '@/platform/updates';

type InstalledUpdate = Awaited<ReturnType<typeof getInstalledUpdate>>;

/** What is known of the over-the-air update that is running; null until it was read, or without one. */
export function useCodePushMetaData(): NonNullable<InstalledUpdate> | null {
  const [update, setUpdate] = useState<InstalledUpdate>();
  useEffect(() => {
    let left = false;
    getInstalledUpdate().then(found => {
      if (left || !found?.label) return;
      setCodePushVersion(found.label);
      setUpdate(found);
    }, reportError);
    return () => {
      left = true;
    };
  }, []);
  return update ?? null;
}
