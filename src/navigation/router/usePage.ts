import { useEffect, useReducer, useState } from 'react';
import { useSelector } from 'react-redux';
import { askUntilThere } from '@/core/load/untilThere';
import type { Location, PageModule } from '@/core/location/records';
import type { RootState } from '@/core/store';
import { browserPage } from '@/platform/browserPage';
import { type Page, pageOf } from './pages';

export interface PageLoad {
  /** Absent until the page's code is there. */
  module?: PageModule;
  failed: boolean;
  retry: () => void;
}

/** The page of a place; its code is fetched when it is not there yet. */
export function usePage({ type, payload }: Pick<Location, 'type' | 'payload'>): PageLoad {
  const page = useSelector((state: RootState) => pageOf(type, payload, state));
  /** The page whose code did not arrive; it is asked for again until it does. */
  const [missing, setMissing] = useState<Page>();
  const [tries, tryAgain] = useReducer(count => count + 1, 0);
  const [, drawAgain] = useReducer(count => count + 1, 0);

  // A press asks now, not in a few seconds.
  useEffect(() => {
    if (page.module) return;
    return askUntilThere(page.load, drawAgain, () => setMissing(page));
  }, [page, tries]);

  const retry = () => {
    // Code that stays away belongs to an older version of the website, which only a new visit leaves behind.
    if (tries > 0) browserPage.load(browserPage.current().address);
    setMissing(undefined);
    tryAgain();
  };
  return { module: page.module, failed: !page.module && missing === page, retry };
}
