const OWN_SCHEME = 'vantorix';
const allowed = new Set(['http', 'https', 'mailto', OWN_SCHEME]);
// biome-ignore lint/suspicious/noControlCharactersInRegex: they are what is looked for
const HIDDEN = /[\u0000-\u0020\u007f]/g;

/**
 * The one gate that every address passes before something opens it: pages of the web, mail addresses, paths of the site
 * and links of the app itself. Everything else, scripts above all, gives nothing.
 */
export function allowedAddress(address: string): string | undefined {
  // Browsers skip blanks and control characters where they look for the scheme, so none may hide one here.
  const bare = address.replace(HIDDEN, '');
  const scheme = /^([a-z][a-z\d+.-]*):/i.exec(bare)?.[1]?.toLowerCase();
  // "//host" and "/\host" leave the site although they look like a path.
  const mayOpen = scheme ? allowed.has(scheme) : /^\/(?![/\\])/.test(bare);
  return mayOpen ? address.trim().replaceAll(' ', '%20').replace(HIDDEN, '') : undefined;
}

/** They run or read something in place, where an app's own scheme only opens that app. */
const IN_PLACE = /^(javascript|vbscript|data|file|blob|filesystem|about|view-source|content|intent|http):/i;

/** The address of another app that sent the user here: of the web, encrypted, or of a scheme that belongs to that app. */
export function returnAddress(address: unknown): string | undefined {
  const bare = String(address ?? '').replace(HIDDEN, '');
  return /^[a-z][a-z\d+.-]*:/i.test(bare) && !IN_PLACE.test(bare) ? bare : undefined;
}

/** The path of a link in the app's own scheme, such as "vantorix://wallets". */
export const pathOfOwnLink = (address: string) =>
  address.toLowerCase().startsWith(`${OWN_SCHEME}:`) ? address.replace(/^[^:]+:\/*/, '/') : undefined;

/** Whether an address that came from somebody else leads to the web, and to nothing in the app or on the device. */
export const isWebAddress = (address: string | null | undefined): address is string =>
  /^https?:\/\//i.test(address ?? '');
