import { useEffect } from 'react';
import { setTranslated } from '@/core/env';
import { isNativeApp } from '@/platform/target';

/** Names the phone's screen. The website's tab says more, for search engines. */
export function useScreenTitle(title: string) {
  useEffect(() => {
    if (isNativeApp) setTranslated(title);
  }, [title]);
}
