import { useEffect, useReducer, useRef, useState } from 'react';
import { useSelector } from 'react-redux';
import { reportError } from '@/core/analytics';
import type { Location, PageModule } from '@/core/location/records';
import type { RootState } from '@/core/store';
import { browserPage } from '@/platform/browserPage';
import { pageOf } from './pages';

export interface PageLoad {
  /** Absent until the page's code is there. */
  module?: PageModule;
  failed: boolean;
  retry: () => void;
}

/** The page of a place; its code is fetched when it is not there yet. */
export function usePage({ type, payload }: Pick<Location, 'type' | 'payload'>): PageLoad {
  const page = useSelector((state: RootState) => pageOf(type, payload, state));
  const [failed, setFailed] = useState(false);
  const hasRetried = useRef(false);
  const [, drawAgain] = useReducer(count => count + 1, 0);

  useEffect(() => {
    if (page.module || failed) return;
    page.load().then(drawAgain, error => {
      reportError(error);
      setFailed(true);
    });
  }, [page, failed]);

  const retry = () => {
    // Code that stays away belongs to an older version of the website, which only a new visit leaves behind.
    if (hasRetried.current) browserPage.load(browserPage.current().address);
    hasRetried.current = true;
    setFailed(false);
  };
  return { module: page.module, failed, retry };
}
