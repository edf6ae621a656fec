import { Platform } from 'react-native';
import { type BuildSettings, defaultSettings } from './settingsRecord';

/** From a phone or simulator, the sandbox of the developer's machine is reached through the emulator's fixed alias. */
const developmentServer = Platform.OS === 'android' ? 'http://10.0.2.2:8080' : 'http://localhost:8080';

/** The bundler replaces each `process.env.EXPO_PUBLIC_…` by its text, so every one is written out. */
export const settings: BuildSettings = defaultSettings({
  ENV_NAME: process.env.EXPO_PUBLIC_ENV_NAME,
  LAUNCH_MODE: process.env.EXPO_PUBLIC_LAUNCH_MODE,
  API_URL: process.env.EXPO_PUBLIC_API_URL ?? developmentServer,
  PRIMARY_URL: process.env.EXPO_PUBLIC_PRIMARY_URL,
  AVATAR_URL: process.env.EXPO_PUBLIC_AVATAR_URL,
  BUILT_IN_API_DOMAINS: process.env.EXPO_PUBLIC_BUILT_IN_API_DOMAINS,
  SERVICE_API_PORT: process.env.EXPO_PUBLIC_SERVICE_API_PORT,
  ADDRESS_LOOKUP_URLS: process.env.EXPO_PUBLIC_ADDRESS_LOOKUP_URLS,
  APP_VERSION: process.env.EXPO_PUBLIC_APP_VERSION,
  DISTRIBUTION_TYPE: process.env.EXPO_PUBLIC_DISTRIBUTION_TYPE,
  MOBILE_DIST_TYPE: process.env.EXPO_PUBLIC_MOBILE_DIST_TYPE,
  // Each phone's token is known to the service of its own maker.
  NOTIFICATION_SERVICE: process.env.EXPO_PUBLIC_NOTIFICATION_SERVICE ?? (Platform.OS === 'ios' ? 'apns' : 'fcm'),
  IOS_APP_ID: process.env.EXPO_PUBLIC_IOS_APP_ID,
  SERVICES_URL: process.env.EXPO_PUBLIC_SERVICES_URL,
  REMOTE_FILES_BUCKET: process.env.EXPO_PUBLIC_REMOTE_FILES_BUCKET,
  REALTIME_DATABASE_URL: process.env.EXPO_PUBLIC_REALTIME_DATABASE_URL,
  DYNAMIC_LINK_HOST: process.env.EXPO_PUBLIC_DYNAMIC_LINK_HOST,
  CODE_PUSH_DEPLOYMENT_KEY_IOS: process.env.EXPO_PUBLIC_CODE_PUSH_DEPLOYMENT_KEY_IOS,
  CODE_PUSH_DEPLOYMENT_KEY_ANDROID: process.env.EXPO_PUBLIC_CODE_PUSH_DEPLOYMENT_KEY_ANDROID,
  VANTORIX_LOYALTY_URL: process.env.EXPO_PUBLIC_VANTORIX_LOYALTY_URL,
  GAME_SITES_URL: process.env.EXPO_PUBLIC_GAME_SITES_URL,
  FORMS_URL: process.env.EXPO_PUBLIC_FORMS_URL,
  POST_EMBED_URL: process.env.EXPO_PUBLIC_POST_EMBED_URL,
  PASSBASE_URL: process.env.EXPO_PUBLIC_PASSBASE_URL,
  SUMSUB_URL: process.env.EXPO_PUBLIC_SUMSUB_URL,
  GOOGLE_CLIENT_ID: process.env.EXPO_PUBLIC_GOOGLE_CLIENT_ID,
  FACEBOOK_APP_ID: process.env.EXPO_PUBLIC_FACEBOOK_APP_ID,
  FACEBOOK_SHARE_SITE: process.env.EXPO_PUBLIC_FACEBOOK_SHARE_SITE,
  TWITTER_SHARE_SITE: process.env.EXPO_PUBLIC_TWITTER_SHARE_SITE,
  REDDIT_SHARE_SITE: process.env.EXPO_PUBLIC_REDDIT_SHARE_SITE,
  WEIBO_SHARE_SITE: process.env.EXPO_PUBLIC_WEIBO_SHARE_SITE,
  RENREN_SHARE_SITE: process.env.EXPO_PUBLIC_RENREN_SHARE_SITE,
  SOCIAL_URLS: process.env.EXPO_PUBLIC_SOCIAL_URLS,
  VIDEO_URLS: process.env.EXPO_PUBLIC_VIDEO_URLS,
  CHAIN_SITE_URL: process.env.EXPO_PUBLIC_CHAIN_SITE_URL,
  HANDBOOK_URL: process.env.EXPO_PUBLIC_HANDBOOK_URL,
  DEVELOPER_DOCS_URL: process.env.EXPO_PUBLIC_DEVELOPER_DOCS_URL,
  TEST_SIGN_IN_TOKEN: process.env.EXPO_PUBLIC_TEST_SIGN_IN_TOKEN,
});
