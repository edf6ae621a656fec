/** Addresses of pages that stand apart from the exchange, each with code of its own: see `src/index.web.ts`. */
export const pagesApart = ['/catalogue', '/price-chart'] as const;

/** The one that an address belongs to. Behind `/phone` they look as they do in the phone app. */
export function pageApart(pathname: string) {
  const path = `${pathname}/`.replace(/^\/phone\//, '/');
  return pagesApart.find(one => path.startsWith(`${one}/`));
}
