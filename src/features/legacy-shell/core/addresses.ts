import { hostOf } from '@/navigation/ownHosts';
import { isOfSite } from '@/platform/isOfSite';
import { WEBVIEW_HEADERS } from './constants';

/** Puts parameters into an address; one that stands there already gets the new value. */
export function addQueryToPath(url: string, query: Record<string, string>): string {
  if (!url) return url;
  const [, path = '', search = '', fragment = ''] = /^([^?#]*)(?:\?([^#]*))?(#.*)?$/.exec(url) ?? [];
  const parameters = new URLSearchParams(search);
  for (const [name, value] of Object.entries(query)) parameters.set(name, value);
  const text = parameters.toString();
  return `${path}${text && `?${text}`}${fragment}`;
}

export const addHeadersAsQueryString = (url: string): string => addQueryToPath(url, WEBVIEW_HEADERS);

export interface UrlParts {
  protocol: string;
  hostname: string | null;
  /** Without the "/" before it, and with all that follows. */
  path: string | null;
}

/** Takes an address apart. The app's own scheme means a page of the web. For what may be trusted, see `isOwnOrigin`. */
export function extractUrl(text: string | null | undefined): UrlParts {
  const [, scheme, rest = ''] = /^(https:\/\/|http:\/\/|vantorix:\/\/)?(.*)$/.exec(text ?? '') ?? [];
  const protocol = scheme === 'http://' ? scheme : 'https://';
  if (!text) return { protocol, hostname: null, path: null };
  const slash = rest.indexOf('/');
  return slash > 0
    ? { protocol, hostname: rest.slice(0, slash).toLowerCase(), path: rest.slice(slash + 1) }
    : { protocol, hostname: rest.toLowerCase(), path: null };
}

/** Whether the address lies on the host of one in the list, as a browser reads both: "https://ours@theirs" is theirs. */
export function isUrlDomainInList(url: string, list: string[]): boolean {
  const host = hostOf(url);
  return !!host && list.some(one => hostOf(one) === host);
}

/** Whether a page may hear what is meant for ours: host and encryption have to be the same. */
export const isOwnOrigin = (address: string, origins: string[]): boolean => origins.some(one => isOfSite(one, address));

/** The same page on another domain of the website. A path that begins with two slashes would name a host, and is none. */
export function moveToDomain(url: string, domain: string): string {
  const { protocol, hostname } = extractUrl(domain);
  const web = url.replace(/^vantorix:/i, 'https:');
  const { pathname, search, hash } = new URL(/^https?:/i.test(web) && URL.canParse(web) ? web : domain);
  return `${protocol}${hostname}/${pathname.replace(/^\/+/, '')}${search}${hash}`;
}
