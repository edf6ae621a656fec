/** What the browser's tab, search engines and link previews say about a page. */
export interface PageHead {
  title: string;
  description?: string;
  keywords?: string[];
  robots?: string;
  /** Address of the picture that a link to the page is shown with. */
  image?: string;
  /** The one address that stands for the page in the language in which it is shown. */
  canonical?: string;
  /** The same for each language in which it can be read, by its code. */
  languages?: Record<string, string>;
}

/** The `meta` tags that say so. What is undefined has none. */
export const metaTags = ({ title, description, keywords, robots, image, canonical }: PageHead) =>
  [
    ['name', 'description', description],
    ['name', 'keywords', keywords?.join(', ')],
    ['name', 'robots', robots],
    ['name', 'twitter:image', image],
    ['property', 'og:title', title],
    ['property', 'og:description', description],
    ['property', 'og:image', image],
    ['property', 'og:url', canonical],
  ] as const;
