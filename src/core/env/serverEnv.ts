/** By country code, in lower case. */
type ByCountry<Value> = Record<string, Value>;
/** By lower-case coin code; fees and limits of coins with networks also by coin and network: "usdt_tron". */
type ByCoin<Value> = Record<string, Value>;
/** An amount as the server sends it. */
type Amount = number | string;

/** Where the user is, in which language, and how dates are written there. */
interface Place {
  current_country: string;
  country: string;
  locale: string;
  /** The device's language, when the app speaks it. Set by the app. */
  native_locale: string;
  /** The name of the servers' environment: "production", "test". */
  env: string;
  countries: string[];
  country_names: ByCountry<string>;
  country_locale: ByCountry<string>;
  country_currencies: ByCountry<string>;
  /** Markets without a country of their own; their flags are named by the code as it stands. */
  custom_countries: string[];
  country_contact: { address: string; email: string; phone_number: string };
  /** Whom the press writes to. */
  contact_email: string;
  /** Outside sites that list our prices, by the name of their logo. */
  price_listing_sites: Record<string, string>;
  js_date_format: string;
  date_time_format: string;
}

/** The area or coin that the open page is about. Set by the app whenever the mode changes. */
interface Mode {
  mode: string;
  exchanges: { code: string; name: string }[];
  coin_currency: string;
  COIN_CURRENCY: string;
  coin_currency_name: string;
  pair: string;
  counter_coin: string;
  COUNTER_COIN: string;
  is_in_fiat_token_mode: boolean;
  /** A fraction: 0.01 is one percent. */
  trading_fee: number;
}

/** The money of countries. Codes of currencies are upper case here, except where a line says otherwise. */
interface Money {
  /** Lower case, as accounts name it. */
  current_currency: string;
  currencies: string[];
  /** Units of the currency for one US dollar. */
  currency_rates: Record<string, Amount>;
  /** The exchange's own token of a currency: "VND" → "vndk". */
  currency_to_fiat_token: Record<string, string>;
  fiat_tokens: string[];
  /** The current country's token. */
  fiat_token_name: string;
  fiat_token_pair_enabled: boolean;
  /** Token → the country whose way of writing amounts it takes. */
  fiat_token_to_country_code: Record<string, string>;
  country_code_to_fiat_token: ByCountry<string>;

  /** Lower case, as all maps of the fiat wallet: currencies in which a user can hold money. */
  fiat_wallet_currencies: string[];
  fiat_wallet_banks: Record<string, string[]>;
  fiat_wallet_required_doc_countries: Record<string, string>;
  fiat_restrictions: Partial<Record<WalletOperation, string[]>>;
  fiat_deposit_limits: Record<string, AmountLimits>;
  fiat_deposit_limits_by_level_enabled: Record<string, boolean>;
  fiat_deposit_limits_by_level: Record<string, Record<string, AmountLimits>>;
  /** For money that isn't paid out for nothing: the least of one withdrawal, and what is kept of it. */
  fiat_withdrawal_terms: Record<string, { min: Amount; fee: Amount }>;
  /** Countries where money can be paid in. */
  country_fiat_deposits: ByCountry<FiatDepositCountry>;
  /** Banks at which people keep an account to pay from, and choose it before they order a deposit. */
  re_use_pay_from_banks_arr: string[];
  display_banking_qr_code: boolean;
  apply_fiat_deposit_fee: boolean;
  show_deposit_fee_countries: string[];
  deposit_fee_by_country: ByCountry<DepositFeeTier[]>;
}

/** How money is paid into the wallet from a country. */
export interface FiatDepositCountry {
  banks?: string[];
  /** What people call a bank, where its accounts name it otherwise. */
  custom_bank_names?: Record<string, string>;
  /** The channels that a proof of payment can name. */
  pay_via?: string[];
  /** Everybody has an account number of their own there: whatever arrives at it is theirs, and no deposit is ordered. */
  use_virtual_account?: boolean;
}

export type WalletOperation = 'deposit' | 'withdrawal' | 'swap' | 'amm';
export type CoinOperation = WalletOperation | 'investment' | 'start_investment' | 'lending_supply' | 'lending_borrow';

export interface AmountLimits {
  min: Amount;
  max: Amount;
}

/** Amounts from `from` up to `to` cost `fee`. */
export interface DepositFeeTier {
  from: Amount;
  /** Open to the top when absent. */
  to?: Amount | null;
  fee: Amount;
}

/** Coins, their networks and what moving them costs. */
interface Coins {
  altcoin_currencies: string[];
  depositable_and_withdrawable_coins: string[];
  delisted_coins: string[];
  major_coins: string[];
  default_layers: ByCoin<string>;
  layer_to_names: Record<string, { chain_name: string; layer_name?: string }>;
  deposit_fees: ByCoin<Amount>;
  withdraw_fees: ByCoin<Amount>;
  /** In percent, under the coin and under each of its networks. */
  withdrawal_fee_percentages: ByCoin<Amount>;
  /** A list of coins, or network → coins. */
  coin_restrictions: Partial<Record<CoinOperation, string[] | Record<string, string[]>>>;
  lucky_money_enabled: boolean;
  /** Coins that can be turned into a voucher. */
  voucher_coins: string[];
  /** Under which reference the market data has the coin's price: "binance_BTCUSD". */
  default_exchanges: ByCoin<string>;
  /** Outside exchanges to compare with, as pairs of code and name. */
  reference_exchanges: ByCoin<[code: string, name: string][]>;
  /** More decimals for prices of coins that are worth about a dollar. */
  extra_decimals: number;
  btc_rate: Amount;
  simplex_prices: ByCoin<Amount>;
  simplex_fiat_currency: string;
  /** What one purchase by card may cost, in US dollars. */
  simplex_limits: { min: Amount; max: Amount };
  invest_counter_coin: string;
  available_amm_pools: Record<string, { token0: string; token1: string }>;
  amm_swapper_version_fe: '3' | '4' | '4.2';
}

/** Offers and trades between people. */
interface Trading {
  /** A fraction; `trading_fee` is the one of the current mode. */
  original_trading_fee: number;
  offer_payment_methods: { name: string; group: 'gift_card' | 'local_bank' | 'payment_service' | 'vantorix_wallet' }[];
  /** The details that a payment method asks for. */
  payment_method_additional_fields: Record<string, string[]>;
  additional_bank_fields: ByCountry<string[]>;
  gift_card_type_list: string[];
  all_offer_tags: string[];
  country_has_terms_of_trade: ByCountry<boolean>;
  /** Payment methods by which nobody trades without terms. */
  terms_of_trade_required: Record<string, boolean>;
  /** Where banks say whose an account is; in India only these do. */
  country_bank_account_resolving: ByCountry<boolean>;
  indian_banks: { name: string }[];
  /** The part of the owner's money that an offer to buy leaves alone: prices move until somebody takes it. */
  fiat_wallet_offer_reserve_ratio: number;
  /** How far a price that follows the market may lie from it, as ratios. */
  price_limit_rate: { dynamic: { min: number; max: number } };
  /** How far, in percent, a price may lie from the market before the form warns. */
  escrow_acceptable_over_under_pricing_pertentage: number;
  allow_user_level_from: boolean;
  fiat_allow_set_min_amount_when_create_offer_enabled: ByCountry<boolean>;
  new_offer_forms_fixed_coin_price_selection_field_enabled: boolean;
  quick_edit_my_offer_p2p_enabled: boolean;
  creating_fiat_offer_required_banker_min_score: ByCountry<number>;
  only_allow_fiat_trade_via_wallet_countries: string[];
  p2p_fiat_allow_user_pick_fiat_withdrawal_enabled_countries: ByCountry<boolean>;
  fiat_wallet_display_name_in_quick_trade: string;
  fiat_show_commission_range: boolean;
  follow_trade_published: boolean;
  amm_swap_quick_trade_published: boolean;
  ask_transfer_bank_when_create_p2p_trade: ByCountry<boolean>;
  cross_bank_trading_warning_for_countries: string[];
  /** Sellers are paid at any bank there, not only at those that the offer names. */
  country_cross_bank_selling: ByCountry<boolean>;
  cross_country_trade_allowed_docs: string[];
  fiat_payment_method: { manual: boolean };
  trade_not_yet_received_payment_prevent_duration_in_minute: number;
  image_exts: string[];
  video_exts: string[];
  image_file_upload_size_limit_in_mb: number;
  video_file_upload_size_limit_in_mb: number;
}

/** What is swapped, and how quotes are worked out. */
interface Swaps {
  absorb_swap_published: boolean;
  amm_swap_published: boolean;
  amm_limit_order_published: boolean;
  limit_order_published: boolean;
  /** Quotes for the order books follow their ladders; without it, the prices in US dollars. */
  investment_valuator_enabled: boolean;
  /** Upper-case pairs that limit orders are taken for. */
  liquidable_pairs: string[][];
  /** By "btcusdt", either coin first: the pairs that the order books trade. */
  liquidity_filters: Record<string, { enabled?: boolean }>;
  swap_min_usdt_value: Amount;
  /** Coins of the sister savings product, with their names. */
  mirvalo_coins: string[];
  mirvalo_twitter_url: string;
  mirvalo_telegram_url: string;
  mirvalo_facebook_url: string;
  mirvalo_symbol_and_name_mapping: Record<string, string>;
  /** Where they are bought. */
  mirvalo_url: string;
  campaign_cashback_published: boolean;
  campaign_cashback_display_on_platforms: Partial<Record<'android' | 'ios' | 'web', boolean>>;
}

/** Money that works. */
interface Investing {
  /** One investment may be a tenth of it. */
  global_investment_limit_usd: Amount;
  investment_min_usd: Amount;
  /** By leverage, such as "2x": what the coins must be worth for each unit lent, or they are sold. */
  margin_liquidation_ratio: Record<string, Amount>;
  lending_supply_disabled: boolean;
  lending_borrow_disabled: boolean;
  /** The part of what could still be borrowed that a withdrawal may use. */
  lending_withdraw_input_limit: Amount;
}

/** Mining of the exchange's own coin. Films and rules have an address for each language. */
interface Mining {
  /** Forum series that its page may show. */
  kovra_series_slugs: string[];
  /** Whoever has mined is shown a page of the operator's. */
  popup_extension_kovra_enabled: boolean;
  /** A date as it is shown. */
  kovra_ambassador_launch_date: string;
  kovra_tutorial_urls: Record<string, string>;
  mining_rules_urls: Record<string, string>;
  challenge_rules_urls: Record<string, string>;
}

/** Products that exist in the country, and rules of accounts. */
interface Switches {
  /** Every page leads to the maintenance page. */
  maintenance_mode: boolean;
  /** For everyone, for nobody, or for the users of these names. */
  published_features: Record<string, boolean | string[]>;
  p2p_exchange_enabled: boolean;
  p2p_exchange_hidden: boolean;
  vantorix_express_enabled: boolean;
  recurring_buy_enabled: boolean;
  /** By lower-case currency: the least that is spent each time. */
  recurring_buy_min_amounts: Record<string, Amount>;
  about_us_v2_enabled: boolean;
  /** The website's market makes room for the sale of a token. */
  token_sale_enabled: boolean;
  show_price_before_fee_enabled: boolean;
  referral_chat_enabled_country_codes: string[];
  landing_coin_list_enable_countries: ByCountry<boolean>;
  swap_landing_published: boolean;
  disable_altcoin_investment: boolean;
  wholesale: boolean;
  /** Off: the website's header has its older menu in narrow windows. */
  new_website_header_enabled: boolean;
  mission_offers_feature_enabled: boolean;
  fiat_agency_enabled: boolean;
  fiat_agency_new_landing_page_enabled: ByCountry<boolean>;
  /** Introduces the agents' programme; there may be none. */
  fiat_agency_video_url: string;
  /** Where merchants can take payments. */
  allow_payment_gateway_countries: ByCountry<boolean>;
  /** Introduces payments to merchants; there may be none. */
  payment_gateway_video_url: string;
  /** Ways to pay that a merchant can offer, by their codes. */
  merchant_profile_acceptable_payment_options: string[];
  enough_bankers: ByCountry<boolean>;
  fiat_agency_registration_enabled: ByCountry<boolean>;
  fiat_agency_registration_mobile_ids: ByCountry<string>;
  new_home_page_published: boolean;
  global_search_published: boolean;
  show_gift_box_on_wallet_page: boolean;
  hide_specific_frozen_balance_from_wallet_page: boolean;
  coin_withdrawal_new_url_enabled: boolean;
  mining_kovra_on_ios_enabled: boolean;
  mlm_enabled: boolean;
  /** The distributors' courses have moved to a site of their own. */
  disable_lae: boolean;
  learning_site_url: string;
  /** What introduces that site, by language. */
  learning_site_article_urls: Record<string, string>;
  /** Points for a lesson: alone, with a story and with a question about it. */
  lae_credit_weights: Record<'UserMlmLesson' | 'LaeSharing' | 'QuestionLaeSharing', number>;
  lae_credits_per_kovra: number;
  artuvotokenid2_enabled: boolean;
  /** NFTs of projects that have sold them all are traded between people. */
  artuvo_marketplace_enabled: boolean;
  /** The creative project that stands first. */
  artuvo_promoted_nft_id: string;
  /** The site that holds our videos. */
  video_host_url: string;
  new_feature_indicators: string[];
  popup_video_autoplay_mobile_enabled: boolean;
  isAppleLoginEnabled: boolean;
  async_kyc_enabled: boolean;
  /** Basic documents bring a level of their own, between the first and the second. */
  level_1b_enabled: boolean;
  show_estimated_doc_review_time: boolean;
  new_design_phone_verification_enabled: boolean;
  /** Phone numbers of any country, not only of this market's. */
  all_countries_for_phone_verification_enabled: boolean;
  /** Document countries whose people prove a bank account with a picture too. */
  doc_countries_need_bank_proof: string[];
  fiat_wallet_default_banks_by_countries: ByCountry<string>;
  /** The face is lifted instead of turned. */
  liveness_detection_challenge_face_up_enabled: boolean;
  enable_share_kyc_result_page: boolean;
  current_policy_version: string;
  policy_updated_at: string;
  /** Users accept the terms once more for the market of this country. */
  site_country_policy_required: boolean;
  /** Level → how much people may buy within a day, in US dollars. A level that isn't named has no limit. */
  daily_aml_buying_limits: Record<string, Amount>;
  /** A fraction: 0.5 is shown as "+50% Bonus". */
  referral_bonus_ratio: number;
  /** Older phone apps have to be updated. */
  latest_mobile_app_version: string;
  notice_msgs: OperatorNotice[];
}

/** Something that the operator tells everybody at one place of the app. */
export interface OperatorNotice {
  id: number;
  place:
    | 'global'
    | 'wallet_coin_deposit'
    | 'wallet_coin_withdrawal'
    | 'fiat_agency'
    | 'payment_gateway_landing'
    | 'lending';
  /** Only for this coin; for all when empty or absent. */
  coin_currency?: string | null;
  bootstrap_class: string;
  /** Text with simple markup. */
  message: string;
}

/** Addresses outside the app. */
interface Addresses {
  beta_domain: string;
  root_domain: string;
  lucky_draw_subdomain: string;
  referral_faq_urls_by_country: ByCountry<string>;
  /** Also by "default". Without a query. */
  campaign_more_friend_more_fun_url_by_country: ByCountry<string>;
  /** JSON: how many have invited friends, how many came, and what that brought. */
  referral_total_summary_json: string;
  /** JSON: a book for invited friends, by country and "default". An empty address switches it off. */
  referral_link_download_ebook_json: string;
  markdown_iframe_convertible_url_regexes: string[];
  passbase_publishable_api_key: string;
  liveness_detection_service_url: string;
  id_detection_service_url: string;
}

/** The settings that the app knows by name. */
export interface KnownSettings
  extends Place,
    Mode,
    Money,
    Coins,
    Trading,
    Swaps,
    Investing,
    Mining,
    Switches,
    Addresses {}

/** Settings and switches of the current country: one flat record, read by key. Any of them may be absent. */
export type ServerEnv = Partial<KnownSettings> & { [key: string]: unknown };
