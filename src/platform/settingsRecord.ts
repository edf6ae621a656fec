/** What is fixed when the app is built. */
export interface BuildSettings {
  /** "production", "development", "test", or "test-perf" for performance measurements. */
  ENV_NAME: string;
  /** "legacy" starts the shell around the website in builds that are not for production, "catalogue" the components. */
  LAUNCH_MODE: string;
  API_URL: string;
  /** The website's first address, for the older app. */
  PRIMARY_URL: string;
  /** The service that has pictures of people by their mail address. Empty: the older app shows their initials. */
  AVATAR_URL: string;
  /** The servers the app knows from the start, as `encodeDomains` writes them. */
  BUILT_IN_API_DOMAINS: string;
  /** Behind this port of a domain the API answers, where it is not the usual one. */
  SERVICE_API_PORT: string;
  /**
   * Two outside services that tell a device its own address, encoded like the domains. When neither answers, the device
   * is offline.
   */
  ADDRESS_LOOKUP_URLS: string;
  APP_VERSION: string;
  DISTRIBUTION_TYPE: string;
  MOBILE_DIST_TYPE: string;
  NOTIFICATION_SERVICE: string;
  IOS_APP_ID: string;
  /**
   * Where the exchange's side services answer: event logs, crash reports, the support messenger and the remote settings.
   * Empty: the build has none of them.
   */
  SERVICES_URL: string;
  /** The file store and the realtime database of the operator's project. */
  REMOTE_FILES_BUCKET: string;
  REALTIME_DATABASE_URL: string;
  /** Links of this host are resolved before they are opened. */
  DYNAMIC_LINK_HOST: string;
  /** Where over-the-air updates of this build come from. Empty: it has none, and no way back to the older app. */
  CODE_PUSH_DEPLOYMENT_KEY_IOS: string;
  CODE_PUSH_DEPLOYMENT_KEY_ANDROID: string;
  /** The site of the loyalty programme. */
  VANTORIX_LOYALTY_URL: string;
  /** Stands before the name of a game that has a site of its own. Empty: each is a subdomain of the operator's. */
  GAME_SITES_URL: string;
  /** The service that holds surveys and registration forms. Empty: the build shows none. */
  FORMS_URL: string;
  /** A page that shows the tweet whose id stands behind it. Empty: posts show none. */
  POST_EMBED_URL: string;
  /** The pages of the companies that check documents for the exchange. Empty: the build can't open them. */
  PASSBASE_URL: string;
  SUMSUB_URL: string;
  /**
   * How the app names itself to Google, Facebook and, on the website, Apple when somebody signs in with them. Empty: the
   * build has no such button. To them the website's way back is its address `/login`. Google's dialog on Android takes the
   * name of the website, and opens once Google knows the certificate that signs the app.
   */
  GOOGLE_CLIENT_ID: string;
  FACEBOOK_APP_ID: string;
  APPLE_CLIENT_ID: string;
  /** Set by the sandbox, which plays these companies. */
  PLAYED_SIGN_IN: boolean;
  /** Set by the sandbox for browsers that find no faces in what the camera sees: it then sees one in the middle. */
  PLAYED_FACE_DETECTOR: boolean;
  /** The sites on which people share a page with others. */
  FACEBOOK_SHARE_SITE: string;
  TWITTER_SHARE_SITE: string;
  REDDIT_SHARE_SITE: string;
  WEIBO_SHARE_SITE: string;
  RENREN_SHARE_SITE: string;
  /**
   * The operator's accounts elsewhere, as the text of a record: `facebook`, `facebookAfrica`, `twitter`, `youtube`,
   * `instagram`, `telegram` and `tiktok` with their addresses. What is missing is not shown.
   */
  SOCIAL_URLS: string;
  /** JSON: `videos`, the addresses of three lessons for beginners, and `channel`, where there are more. */
  VIDEO_URLS: string;
  /** The site of the foundation behind our own chain. */
  CHAIN_SITE_URL: string;
  /** Where the handbook about coins lies, which campaigns give away. Empty: the build has none to give. */
  HANDBOOK_URL: string;
  /** The site that tells merchants how to take payments on their own websites. Empty: the build names none. */
  DEVELOPER_DOCS_URL: string;
  /** What test builds send in place of another company's token; no dialog of that company opens there. */
  TEST_SIGN_IN_TOKEN: string;
}

/** A list of domains as one text, in the form of an address query: `domains=https%3A%2F%2Fa&domains=…`. */
export const encodeDomains = (domains: string[]) => domains.map(d => `domains=${encodeURIComponent(d)}`).join('&');

export const decodeDomains = (text: string) =>
  text
    .split('&')
    .filter(part => part.startsWith('domains='))
    .map(part => decodeURIComponent(part.slice('domains='.length)));

export function defaultSettings(given: Partial<BuildSettings>): BuildSettings {
  const apiUrl = given.API_URL ?? '';
  const present = Object.fromEntries(Object.entries(given).filter(([, value]) => value !== undefined));
  return {
    ENV_NAME: 'development',
    LAUNCH_MODE: 'native',
    API_URL: apiUrl,
    PRIMARY_URL: apiUrl,
    AVATAR_URL: '',
    BUILT_IN_API_DOMAINS: encodeDomains([apiUrl]),
    SERVICE_API_PORT: '',
    ADDRESS_LOOKUP_URLS: encodeDomains(['http://ip-api.com/json/?fields=61439', 'https://api.ipify.org/?format=json']),
    APP_VERSION: '1.0.0',
    DISTRIBUTION_TYPE: 'store',
    MOBILE_DIST_TYPE: 'store',
    NOTIFICATION_SERVICE: 'fcm',
    IOS_APP_ID: '',
    SERVICES_URL: '',
    REMOTE_FILES_BUCKET: '',
    REALTIME_DATABASE_URL: '',
    DYNAMIC_LINK_HOST: '',
    CODE_PUSH_DEPLOYMENT_KEY_IOS: '',
    CODE_PUSH_DEPLOYMENT_KEY_ANDROID: '',
    VANTORIX_LOYALTY_URL: '',
    GAME_SITES_URL: '',
    FORMS_URL: '',
    POST_EMBED_URL: '',
    PASSBASE_URL: '',
    SUMSUB_URL: '',
    GOOGLE_CLIENT_ID: '',
    FACEBOOK_APP_ID: '',
    APPLE_CLIENT_ID: '',
    PLAYED_SIGN_IN: false,
    PLAYED_FACE_DETECTOR: false,
    FACEBOOK_SHARE_SITE: 'https://www.facebook.com',
    TWITTER_SHARE_SITE: 'https://twitter.com',
    REDDIT_SHARE_SITE: 'https://www.reddit.com',
    WEIBO_SHARE_SITE: 'https://service.weibo.com',
    RENREN_SHARE_SITE: 'https://share.renren.com',
    SOCIAL_URLS: '{}',
    VIDEO_URLS: '{}',
    CHAIN_SITE_URL: '',
    HANDBOOK_URL: '',
    DEVELOPER_DOCS_URL: '',
    TEST_SIGN_IN_TOKEN: 'linh@example.com',
    ...present,
  };
}
