/*
 * Builds the address of a network's share page from a table that holds, for each network, a page
 * and a function that lists its query. Values are joined as they come, so whatever goes in must be
 * encoded already.
 */
import { getCurrentCoins, getCurrentCoinsName } from '@/core/amounts';
import { settings } from '@/platform/settings';
import type { SocialNetwork } from '../base/props';

interface SharedPage {
  /** Both are encoded as values of an address's query. */
  encodedUrl: string;
  encodedTitle?: string;
}

/**
 * Pairs rather than an object; they appear in the address in this order.
 */
type Query = [key: string, value: string][];

/**
 * The pages are put together once, when the module loads, but the queries at each call, so the
 * coins in Twitter's hashtags are those current at that moment.
 */
const NETWORKS: Record<SocialNetwork, [page: string, query: (url: string, title: string) => Query]> = {
  facebook: [
    `${settings.FACEBOOK_SHARE_SITE}/dialog/feed`,
    (url, title) => [
      ['app_id', settings.FACEBOOK_APP_ID],
      ['display', 'popup'],
      ['link', url],
      ['quote', title],
      ['hashtag', encodeURIComponent('#Vantorix')],
    ],
  ],
  twitter: [
    `${settings.TWITTER_SHARE_SITE}/intent/tweet`,
    (url, title) => [
      ['text', url],
      ['title', title],
      ['hashtags', encodeURIComponent(`Vantorix,${getCurrentCoins().coin},${getCurrentCoinsName().coinName}`)],
    ],
  ],
  reddit: [
    `${settings.REDDIT_SHARE_SITE}/submit`,
    (url, title) => [
      ['url', url],
      ['title', title],
    ],
  ],
  weibo: [
    `${settings.WEIBO_SHARE_SITE}/share/share.php`,
    (url, title) => [
      ['url', url],
      ['appkey', ''],
      ['title', title],
      ['pic', ''],
      ['ralateUid', ''], // spelt so by the network
      ['language', 'zh_cn'],
    ],
  ],
  renren: [
    `${settings.RENREN_SHARE_SITE}/share/buttonshare.do`,
    (url, title) => [
      ['link', url],
      ['title', title],
    ],
  ],
};

/** The page on which somebody shares an address with a network; empty for one that we don't know. */
export function getSocialNetworkShareUrl(network: string, { encodedUrl, encodedTitle = '' }: SharedPage) {
  // Looks at own keys only: a name such as "toString" would otherwise be found on the prototype.
  if (!Object.hasOwn(NETWORKS, network)) return '';
  const [page, query] = NETWORKS[network as SocialNetwork];
  // For reddit with the url "a" and no title the query is "url=a&title=". Encoding here again
  // would turn "%3A" into "%253A".
  return `${page}?${query(encodedUrl, encodedTitle)
    .map(([key, value]) => `${key}=${value}`)
    .join('&')}`;
}

/** The same for several networks, under "<network>Url". */
export const getSocialNetworkShareUrls = (networks: string[], page: SharedPage) =>
  Object.fromEntries(networks.map(network => [`${network}Url`, getSocialNetworkShareUrl(network, page)]));
