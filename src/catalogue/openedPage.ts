import { useEffect, useState } from 'react';
import { appAsyncStorage } from '@/platform/storage';

const KEY = 'catalogue-page';

/** The name of the page that is open, also after the next start: whoever changes a component starts often. */
export function useOpenedPage(): [string, (name: string) => void] {
  const [name, setName] = useState('');
  useEffect(() => {
    void appAsyncStorage.getItem(KEY).then(last => last && setName(last));
  }, []);
  return [
    name,
    next => {
      setName(next);
      void appAsyncStorage.setItem(KEY, next);
    },
  ];
}
