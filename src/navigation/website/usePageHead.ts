/*
 * Sets the tab's title at once, then fetches the head code with its words and fills in the rest.
 * The effect runs again when the type, payload, path or `page` query of the location changes, or
 * the title held in the store.
 */
import { useEffect } from 'react';
import { useSelector } from 'react-redux';
import { reportError } from '@/core/analytics';
import { selectPageTitle } from '@/core/env';
import { siteAddress } from '@/core/env/siteAddress';
import { NOT_FOUND } from '@/core/location/actions';
import type { Translate } from '@/core/location/records';
import { loadWords, translate } from '@/i18n';
import { browserPage } from '@/platform/browserPage';
import { useRouteLocation } from '../location/hooks';
import { routeOf } from '../routes';
import { tabNames } from './tabNames';

/** Tells the browser's tab, search engines and link previews what page this is. */
export function usePageHead() {
  const place = useRouteLocation();
  const { type, payload, pathname, query } = place;
  const ownTitle = useSelector(selectPageTitle);

  useEffect(() => {
    const { modes, data = {} } = routeOf(type) ?? {};
    const isNotFound = type === NOT_FOUND;
    const tabName = (tabNames as Partial<Record<string, (params: object) => string>>)[type]?.(payload);
    const heading = isNotFound ? translate('page_not_found') : data.title && translate(data.title);
    // The first one that is not empty wins: the profile of `linh` gives "linh · Vantorix",
    // whatever heading its route has.
    const name = ownTitle || tabName || heading;
    const title = name ? `${name} · Vantorix` : 'Vantorix';
    const isClosed = data.noSEO || data.access === 'user' || isNotFound;
    browserPage.setTitle(title);

    let left = false;
    // Only the pages themselves are waited for.
    Promise.all([import('./head'), loadWords('navigationHeads')])
      .then(([{ pageHead, setPageHead }]) => {
        // The location may have changed during the import; without this check a late answer would
        // put the old page's head over the newer one.
        if (left) return;
        if (isClosed) return setPageHead({ title, robots: 'noindex' });
        const head = pageHead(place, { site: siteAddress(), translate: translate as Translate, modes, title });
        // The head gets the store's title bare, while the tab shows it with the suffix.
        setPageHead(ownTitle ? { ...head, title: ownTitle } : head);
      })
      .catch(reportError);
    return () => {
      left = true;
    };
  }, [type, payload, pathname, ownTitle, query.page]);
}
