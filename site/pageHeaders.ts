import { createHash } from 'node:crypto';
import { type BuildSettings, decodeDomains } from '@/platform/settingsRecord';
import { PLAYER_SITES } from '@/ui/base/videoAddress';

/** Sites of others that a page works with and that no setting names. */
export interface PagePartners {
  /** Shown in a frame: banks, games, the service for videos. */
  framed?: string[];
  /** Check faces and documents in a frame, through the camera. */
  identityChecks?: string[];
  /** Take payments by card: what somebody pays is sent to them, and their page is shown in a frame. */
  cards?: string[];
}

interface Asked {
  /** Without its query. */
  path: string;
  settings: Partial<BuildSettings>;
  /** Where the exchange's servers answer browsers, beside those that the settings name. */
  hosts?: string[];
  /** As `scriptHashes` gives them. */
  scripts: string[];
  partners?: PagePartners;
}

/** The sites of some addresses. What is no whole address lies on our own. */
const sitesOf = (addresses: (string | undefined)[]) => [
  ...new Set(addresses.flatMap(address => (address && URL.canParse(address) ? [new URL(address).origin] : []))),
];

const hashOf = (script: string) => `'sha256-${createHash('sha256').update(script).digest('base64')}'`;

/**
 * The scripts that stand in pages, as a browser knows them again. They are taken from the templates: in a filled page
 * there may be one that somebody else has written.
 */
export const scriptHashes = (templates: string[]) => [
  ...new Set(
    templates.flatMap(text =>
      [...text.matchAll(/<script(?![^>]*\ssrc=)[^>]*>([\s\S]*?)<\/script>/g)].map(([, script = '']) => hashOf(script)),
    ),
  ),
];

/** What holds for every page under the website's address, also for one that the exchange's servers made. */
export const guardsOf = (path: string): Record<string, string> => ({
  'x-frame-options': 'SAMEORIGIN',
  'x-content-type-options': 'nosniff',
  // An address with a token in it is told to nobody. Elsewhere the login mail learns from the address in which market
  // its reader is.
  'referrer-policy': /\/(login|liveness)\/./.test(path) ? 'no-referrer' : 'strict-origin-when-cross-origin',
  'strict-transport-security': 'max-age=31536000; includeSubDomains',
});

/**
 * What the website's server sends with every page. Should a stranger's script ever get into one, it doesn't run; and no
 * other site can show our pages as a part of its own, or hold on to their windows.
 */
export function pageHeaders({ path, settings, hosts = [], scripts, partners = {} }: Asked): Record<string, string> {
  const { framed = [], identityChecks = [], cards = [] } = partners;
  const port = settings.SERVICE_API_PORT ? `:${settings.SERVICE_API_PORT}` : '';
  const domains = sitesOf([settings.API_URL, ...decodeDomains(settings.BUILT_IN_API_DOMAINS ?? ''), ...hosts]);
  const apis = [...new Set(domains.flatMap(domain => [domain, domain + port]))];
  const asked = [
    ...apis,
    ...apis.map(api => api.replace(/^http/, 'ws')),
    ...sitesOf([settings.SERVICES_URL, settings.REALTIME_DATABASE_URL, settings.FORMS_URL]),
    ...sitesOf(decodeDomains(settings.ADDRESS_LOOKUP_URLS ?? '')),
  ];
  const cameras = sitesOf([settings.PASSBASE_URL, settings.SUMSUB_URL, ...identityChecks]);
  const frames = [
    ...apis, // the app's own pages, as the app in a browser shows them
    ...cameras,
    ...sitesOf([settings.FORMS_URL, settings.POST_EMBED_URL, settings.CHAIN_SITE_URL, ...framed, ...cards]),
    ...PLAYER_SITES,
  ];
  const policy = {
    'default-src': ["'self'"],
    'script-src': ["'self'", ...scripts],
    'style-src': ["'self'", "'unsafe-inline'"],
    'img-src': ["'self'", 'data:', 'blob:', 'https:', ...apis],
    'media-src': ["'self'", 'blob:', 'https:', ...apis],
    'connect-src': ["'self'", 'data:', 'blob:', ...asked],
    'frame-src': ["'self'", ...frames],
    'form-action': ["'self'", ...sitesOf(cards)],
    'object-src': ["'none'"],
    'base-uri': ["'none'"],
    'frame-ancestors': ["'self'", ...apis], // the older phone app shows the website, on whichever domain answers
  };
  const only = (sites: string[]) => `(${['self', ...sites.map(site => `"${site}"`)].join(' ')})`;
  return {
    'content-security-policy': Object.entries(policy)
      .map(([name, sources]) => [name, ...new Set(sources)].join(' '))
      .join('; '),
    'cross-origin-opener-policy': 'same-origin',
    'permissions-policy': [
      `camera=${only(cameras)}`,
      'clipboard-write=(self)',
      `payment=${only(sitesOf(cards))}`,
      'microphone=()',
      'geolocation=()',
    ].join(', '),
    ...guardsOf(path),
  };
}
