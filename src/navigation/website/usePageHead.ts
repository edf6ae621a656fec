import { useEffect } from 'react';
import { useSelector } from 'react-redux';
import { reportError } from '@/core/analytics';
import { selectPageTitle } from '@/core/env';
import { NOT_FOUND } from '@/core/location/actions';
import { loadWords, translate } from '@/i18n';
import { browserPage } from '@/platform/browserPage';
import { useLocationData, useRouteLocation } from '../location/hooks';
import { tabNames } from './tabNames';

/** Tells the browser's tab, search engines and link previews what page this is. */
export function usePageHead() {
  const { type, payload, pathname } = useRouteLocation();
  const { title, noSEO } = useLocationData();
  const ownTitle = useSelector(selectPageTitle);

  useEffect(() => {
    const isNotFound = type === NOT_FOUND;
    const tabName = (tabNames as Partial<Record<string, (params: object) => string>>)[type]?.(payload);
    const heading = isNotFound ? translate('page_not_found') : title && translate(title);
    const name = ownTitle || tabName || heading;
    browserPage.setHead({
      title: name ? `${name} · Vantorix` : 'Vantorix',
      robots: noSEO || isNotFound ? 'noindex' : undefined,
      canonical: pathname,
    });
    if (noSEO || isNotFound) return;

    let left = false;
    // Only the pages themselves are waited for.
    Promise.all([import('./head'), loadWords('navigationHeads')])
      .then(([{ pageHead }]) => {
        const head = pageHead(type, payload);
        if (!head || left) return;
        const own = ownTitle ? { title: ownTitle } : {};
        browserPage.setHead({ title: name || 'Vantorix', canonical: pathname, ...head, ...own });
      })
      .catch(reportError);
    return () => {
      left = true;
    };
  }, [type, payload, pathname, title, ownTitle, noSEO]);
}
