import { useEffect } from 'react';
import { useServerEnv } from '@/core/env';
import { browserPage } from '@/platform/browserPage';
import { setOwnHead } from '@/platform/ownHead';
import { type PageKind, structuredData } from './structuredData';

/** Tells search engines what kind of page this is, for as long as it is open. */
export function useStructuredData(kind: PageKind, name: string) {
  const contact = useServerEnv('country_contact');
  useEffect(() => {
    const { origin, pathname } = new URL(browserPage.href());
    setOwnHead([{ jsonLd: structuredData(kind, { name, address: origin + pathname, site: origin, contact }) }]);
    return () => setOwnHead([]);
  }, [kind, name, contact]);
}
