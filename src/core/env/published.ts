import { SERVER_ENV } from './globals';

/** Features that can be shown to everyone, to some users, or to nobody yet. */
export type PublishedFeature =
  | 'reward_center'
  | 'lending'
  | 'fixed_lending'
  | 'earn'
  | 'amm'
  | 'amm_pool'
  | 'gamehub'
  | 'gamehub_ios'
  | 'spinwheel_native'
  | 'new_mlm'
  | 'new_landing_page_for_za_market'
  | 'new_landing_page_for_ng_market'
  | 'multiple_fiat_currencies_supported_offer_forms'
  | 'lucky_draw_mobile'
  | 'p2p_offer_list_v2_1'
  | 'p2p_my_ads_v2'
  | 'new_learn_and_earn_detail'
  | 'new_home_page_mobile'
  | 'gift_card';

interface Reader {
  username?: string;
  testing_features?: Record<string, boolean | string>;
}

/** Whether everyone may use the feature, or this user: by name, or because it is being tested with them. */
export function isPublishedFeature(feature: PublishedFeature, user?: Reader | null): boolean {
  const published = SERVER_ENV.published_features?.[feature];
  if (published === true || user?.testing_features?.[feature]) return true;
  return Array.isArray(published) && !!user?.username && published.includes(user.username);
}
