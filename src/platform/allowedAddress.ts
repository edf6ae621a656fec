const OWN_SCHEME = 'vantorix';
const allowed = new Set(['http', 'https', 'mailto', OWN_SCHEME]);

/**
 * The one gate that every address passes before something opens it: pages of the web, mail addresses, paths of the site
 * and links of the app itself. Everything else, scripts above all, gives nothing.
 */
export function allowedAddress(address: string): string | undefined {
  // Browsers skip blanks and control characters where they look for the scheme, so they may not hide one here.
  const clean = [...address].filter(sign => sign > ' ' && sign !== '\u007f').join('');
  const scheme = /^([a-z][a-z\d+.-]*):/i.exec(clean)?.[1]?.toLowerCase();
  if (scheme) return allowed.has(scheme) ? clean : undefined;
  // "//host" and "/\host" leave the site although they look like a path.
  return /^\/(?![/\\])/.test(clean) ? clean : undefined;
}

/** The path of a link in the app's own scheme, such as "vantorix://wallets". */
export const pathOfOwnLink = (address: string) =>
  address.toLowerCase().startsWith(`${OWN_SCHEME}:`) ? address.replace(/^[^:]+:\/*/, '/') : undefined;
