import { useEffect, useState } from 'react';
import { appAsyncStorage } from '@/platform/storage';

const KEY = 'closedCrossCountryNotices';

/** The countries for which this device need not say it again; nothing until the device has told. */
export function useClosedNotices() {
  const [closed, setClosed] = useState<string[]>();
  useEffect(() => {
    appAsyncStorage.getItem(KEY).then(text => setClosed(text ? text.split(',') : []));
  }, []);
  const close = (country: string) => {
    const all = [...(closed ?? []), country];
    setClosed(all);
    void appAsyncStorage.setItem(KEY, all.join());
  };
  return { closed, close };
}
