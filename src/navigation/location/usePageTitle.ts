import { useContext, useEffect } from 'react';
import { setTranslated } from '@/core/env';
import { FocusedContext } from './FocusedContext';
import { useRouteLocation } from './hooks';

/** Names the page in the browser's tab, or in the phone's header, for as long as it is in front: others lie below it. */
export function usePageTitle(title: string | undefined) {
  const isInFront = useContext(FocusedContext);
  const place = useRouteLocation(); // each step of a page is a place of its own, and begins without a title
  useEffect(() => {
    if (isInFront && title) setTranslated(title);
  }, [title, isInFront, place]);
}
