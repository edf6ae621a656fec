import { useEffect } from 'react';
import { useSelector } from 'react-redux';
import { reportError } from '@/core/analytics';
import { selectPageTitle } from '@/core/env';
import { translate } from '@/i18n';
import { browserPage } from '@/platform/browserPage';
import { useLocationData, useRouteLocation } from '../location/hooks';

/** Tells the browser's tab, search engines and link previews what page this is. */
export function usePageHead() {
  const { type, payload, pathname } = useRouteLocation();
  const { title, noSEO } = useLocationData();
  const ownTitle = useSelector(selectPageTitle);

  useEffect(() => {
    const name = ownTitle || (title && translate(title));
    browserPage.setHead({
      title: name ? `${name} · Vantorix` : 'Vantorix',
      robots: noSEO ? 'noindex' : undefined,
      canonical: pathname,
    });
    if (noSEO) return;

    let left = false;
    // Only the pages themselves are waited for.
    import('./head')
      .then(({ pageHead }) => {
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
