import type { ServerEnv } from '@/core/env/records';
import { byCountry } from './countries';

/** Every area of the exchange that is no coin. The app takes any other first word of an address for one. */
export const notCoinModes = [
  'home',
  'transfer',
  'invest',
  'forum',
  'news',
  'learn',
  'r',
  'calculator',
  'mission',
  'swap',
  'swap-amm',
  'pool',
  'kovra',
  'earn',
  'fiat-agency',
  'lending',
  'fixed-lending',
  'quick-buy-sell',
  'nft',
];

/** What belongs to no single feature. A feature switches itself on, by `serverSettings(sandbox).bring`. */
export const general: ServerEnv = {
  published_features: { new_home_page_mobile: true },
  new_home_page_published: true,
  show_gift_box_on_wallet_page: true,
  referral_bonus_ratio: 0.5,
  referral_chat_enabled_country_codes: ['vn', 'ng'],
  landing_coin_list_enable_countries: byCountry(() => true),
  latest_mobile_app_version: '1.0.0',
  maintenance_mode: false,
  markdown_iframe_convertible_url_regexes: ['^https://www\\.youtube(-nocookie)?\\.com/embed/'],
  popup_video_autoplay_mobile_enabled: true,
};
