/*
 * Holds the trading rules that the sandbox reports as server settings: one constant part for all
 * countries, and one part that paymentSettings works out from a country's entry in the countries
 * table. There, paymentMethodsOf lists the ways to pay and accountFieldsOf adds the fields that
 * name an account with each payment service. Method names serve as keys elsewhere: "Gift Cards"
 * must read the same here, in terms_of_trade_required and in termsOf in people.ts. The upload
 * limits come from MOST_MEGABYTES, so they change along with it.
 */
import type { ServerEnv } from '@/core/env/records';
import type { OfferRecord } from '@/features/p2p/offers/records';
import { MOST_MEGABYTES } from '../core/files';
import { said } from '../core/languages';
import { byCountry, type Country, countries } from '../environment/countries';

type PaymentMethods = NonNullable<ServerEnv['offer_payment_methods']>;

/**
 * Holds only the services that need something other than a phone number. Keys must match the
 * service's name exactly, capitals included: "Alipay" gives alipay_email, while a name that is not
 * listed falls back to phone_number in accountFieldsOf.
 */
const accountFields: Record<string, string[] | undefined> = {
  pago_movil: ['bank_name', 'document_id_number', 'phone_number'],
  Alipay: ['alipay_email'],
};
/** What names an account, by the way in which it is paid to. */
export const accountFieldsOf = (service: string) => accountFields[service] ?? ['phone_number'];

/** What the law withholds of coins that somebody in India buys. Nobody sets it for an offer of their own. */
export const taxRatioOf = ({ offer_type, country_code }: Pick<OfferRecord, 'offer_type' | 'country_code'>) =>
  country_code === 'in' && offer_type === 'buy' ? '0.01' : null;

/** How people can pay each other in a country. Services go by their own names. */
const paymentMethodsOf = ({ fiatToken, paymentServices }: Country): PaymentMethods => [
  { name: 'local_bank', group: 'local_bank' },
  ...paymentServices.map(name => ({ name, group: 'payment_service' as const })),
  { name: 'Gift Cards', group: 'gift_card' },
  ...(fiatToken ? [{ name: 'fiat_wallet', group: 'vantorix_wallet' as const }] : []),
];

/** Rules of offers and trades that hold in every country. */
export const tradingSettings: ServerEnv = {
  published_features: {
    p2p_offer_list_v2_1: true,
    p2p_my_ads_v2: true,
    multiple_fiat_currencies_supported_offer_forms: true,
    gift_card: true,
  },
  p2p_exchange_enabled: true,
  original_trading_fee: 0.01,
  trading_fee: 0.01,
  additional_bank_fields: { in: ['ifsc_code'] },
  gift_card_type_list: ['Amazon', 'Apple', 'Google Play', 'Netflix', 'PlayStation', 'Razer Gold', 'Steam', 'Xbox'],
  all_offer_tags: [
    said('fast release', 'chuyển coin nhanh'),
    said('online all day', 'trực cả ngày'),
    said('no receipt needed', 'không cần biên lai'),
    said('same bank only', 'chỉ nhận cùng ngân hàng'),
    said('verified traders only', 'chỉ người đã xác minh'),
  ],
  country_has_terms_of_trade: byCountry(() => true),
  terms_of_trade_required: { 'Gift Cards': true },
  country_bank_account_resolving: { vn: true, ng: true },
  indian_banks: (countries.in?.banks ?? []).map(name => ({ name })),
  fiat_wallet_offer_reserve_ratio: 0.01,
  price_limit_rate: { dynamic: { min: 0.9, max: 1.1 } },
  escrow_acceptable_over_under_pricing_pertentage: 10,
  allow_user_level_from: true,
  daily_aml_buying_limits: { 2: '20000', 3: '50000' },
  fiat_allow_set_min_amount_when_create_offer_enabled: byCountry(() => true),
  new_offer_forms_fixed_coin_price_selection_field_enabled: true,
  quick_edit_my_offer_p2p_enabled: true,
  creating_fiat_offer_required_banker_min_score: {},
  only_allow_fiat_trade_via_wallet_countries: [],
  fiat_wallet_display_name_in_quick_trade: 'Vantorix',
  fiat_show_commission_range: false,
  follow_trade_published: true,
  amm_swap_quick_trade_published: false,
  ask_transfer_bank_when_create_p2p_trade: { vn: true },
  cross_bank_trading_warning_for_countries: ['ng'],
  country_cross_bank_selling: { ng: true },
  cross_country_trade_allowed_docs: ['passport', 'driving_license', 'national_id'],
  fiat_payment_method: { manual: true },
  trade_not_yet_received_payment_prevent_duration_in_minute: 15,
  image_exts: ['jpg', 'jpeg', 'png', 'webp', 'heic'],
  video_exts: ['mp4', 'mov', 'webm'],
  image_file_upload_size_limit_in_mb: MOST_MEGABYTES.picture,
  video_file_upload_size_limit_in_mb: MOST_MEGABYTES.video,
};

/** What can be paid with differs between countries. */
export function paymentSettings(code: string): ServerEnv {
  const country = countries[code];
  // An unknown country code adds no settings at all, instead of failing on a missing country.
  if (!country) return {};
  const methods = paymentMethodsOf(country);
  // Both settings come from the same list, so each payment service on offer also has its fields.
  // The filter leaves out banks, gift cards and the wallet: a country with pago_movil as its only
  // service gets one entry here, with bank_name, document_id_number and phone_number, though its
  // list of methods is longer.
  return {
    offer_payment_methods: methods,
    payment_method_additional_fields: Object.fromEntries(
      methods.filter(({ group }) => group === 'payment_service').map(({ name }) => [name, accountFieldsOf(name)]),
    ),
  };
}
