/** The kinds of pages that search engines know by name. */
export type PageKind = 'AboutPage' | 'ContactPage' | 'CollectionPage' | 'WebPage';

interface Facts {
  name: string;
  /** Whole, as `site`. */
  address: string;
  site: string;
  contact?: { email: string; phone_number: string };
}

/** What a page of the company is, and who is behind it, in the words of schema.org. */
export const structuredData = (kind: PageKind, { name, address, site, contact }: Facts) => ({
  '@context': 'https://schema.org',
  '@type': kind,
  name,
  url: address,
  mainEntity: {
    '@type': 'Organization',
    name: 'Vantorix',
    url: site,
    logo: `${site}/favicon.png`,
    foundingDate: '2014',
    ...(contact && {
      contactPoint: {
        '@type': 'ContactPoint',
        contactType: 'customer support',
        email: contact.email,
        telephone: contact.phone_number || undefined,
      },
    }),
  },
});
