/** A link into the app, taken apart. */
export interface LinkParts {
  /** With its colon; empty for a bare path, which only the exchange itself hands to the app. */
  protocol: string;
  /** With its port, where one is given. */
  host: string;
  path: string;
  pathComponents: string[];
  /** The query behind the question mark. */
  params: string;
}

/** Nothing when the text is no address. */
export function takeApart(link: string): LinkParts | undefined {
  const isPath = /^\/(?![/\\])/.test(link);
  if (!isPath && !URL.canParse(link)) return undefined;
  const { protocol, host, pathname: path, search } = new URL(link, 'path://');
  const parts = { path, pathComponents: path.split('/').filter(Boolean), params: search.slice(1) };
  return isPath ? { protocol: '', host: '', ...parts } : { protocol, host, ...parts };
}
