import type { PagingMeta } from '@/core/location/records';
import type { Amount, ExchangeReference } from '@/core/market/records';

export type OfferType = 'buy' | 'sell';

/** An offer as the exchange's servers send it. */
export interface OfferRecord {
  id: number;
  /** The end of its page's address: `/offers/<id>-<canonical_name>`. */
  canonical_name: string;
  /** The owner's side: a "sell" offer is one that the reader can buy from. */
  offer_type: OfferType;
  /** Lower case: a coin ("btc") or a fiat token ("vndk"). */
  coin_currency: string;
  /** The money of the price: "VND". */
  currency: string;
  country_code: string;
  /** The owner's country, as people read it. */
  country_name?: string;

  username: string;
  user_id?: number;
  /** From 2 on the owner is verified. */
  user_level?: number;
  /** The owner is here, or trades without being here. */
  online_or_auto?: boolean;
  user_infos?: TraderFacts;
  /** The reader does not want to trade with the owner. */
  blocked_by_current_user?: boolean;

  /** Money for one coin as the reader trades it, fee included; worked out anew from the live rate. */
  price_per_coin?: Amount;
  /** The same as the owner gets or pays it. */
  price_per_coin_before_fee?: Amount;
  /** Set for an offer whose price stays; every other price follows `reference_exchange`. */
  fixed_coin_price?: Amount | null;
  /** Money for each dollar of the reference's rate, before the fee. */
  price?: Amount | null;
  /** Where there is no `price`: how the price relates to the market's. 1 is the same. */
  margin?: Amount | null;
  /** However the rate moves, the owner pays no more than this … */
  max_coin_price?: Amount | null;
  /** … or takes no less. */
  min_coin_price?: Amount | null;
  reference_exchange: ExchangeReference;
  /** The part that is withheld as tax on a "buy" offer. */
  tds_deduction_ratio?: Amount | null;

  // In coins, for one trade and for all that is left.
  min_amount: Amount;
  max_amount: Amount;
  total_amount: Amount;

  /** "local_bank", "Gift Cards", "fiat_wallet" or another name; several are joined, see `namesIn`. */
  payment_method: string;
  payment_info?: PaymentInfoEntry[];
  bank_name?: string;
  /** Several are joined, see `namesIn`. */
  gift_card_type?: string;
  /** The bank that the owner pays from or is paid at. */
  payment_descriptions?: string;
  /** Only told to its owner: closed until their bank may report payments again. */
  lacks_consent?: boolean;
  /** Minutes that the buyer has for paying. */
  payment_time?: number;
  terms_of_trade?: string;
  auto_reply_message?: string;
  tags?: string[];
  /** Whoever takes it needs accepted documents. */
  verified_documents_required?: boolean;
  /** In seconds; absent while the owner has no trades. */
  trade_completion_time?: number | null;

  /** The owner has switched it off. */
  disabled?: boolean;
  schedule_enabled?: boolean;
  /** When it is on each day, as "HH:mm" in the owner's time. */
  schedule_from?: string;
  schedule_to?: string;
  apiVersion?: string;
}

export interface PaymentInfoEntry {
  payment_method: string;
  options?: { bank_name?: string; gift_card_type?: string }[];
}

/** How others judged somebody; `avg` is a per cent. */
export interface FeedbackSummary {
  positive: number;
  neutral: number;
  negative: number;
  avg: number;
}

/** What everybody may know of a trader. */
export interface TraderFacts {
  feedback_summary?: FeedbackSummary;
  phone_number_status?: string;
  doc_status?: string;
  bank_verification_status?: string;
}

/** A trader as others see them on their own page. */
export interface PublicProfile extends TraderFacts, Pick<OfferRecord, 'user_level' | 'online_or_auto'> {
  username: string;
  /** What they call themselves; absent unless they have said so. */
  name?: string;
  country_code: string;
  /** Since when they have their account. */
  created_at?: string;
  /** How long their trades usually take, in seconds; absent before the first one. */
  trade_completion_time?: number | null;
  /** At most 1, unless the exchange itself stands behind the trader. */
  trust_score?: number;
  speed_score?: number;
  basic_doc_status?: string;
  peer_certify_status?: string;
  /** Coin → amount; absent when the trader keeps it to themselves. */
  trading_volume?: Record<string, Amount>;
  released_trades_count?: number;
  trade_partners_count?: number;
  /** What the reader has said about them. */
  blocked_by_current_user?: boolean;
  certified_by_current_user?: boolean;
}

export interface ProfileFeedback {
  id: number;
  feedback_content: string;
  author: string;
}

/** Times of the day between which an offer is on. */
export type OfferSchedule = Required<Pick<OfferRecord, 'schedule_enabled' | 'schedule_from' | 'schedule_to'>>;

/** Whose offers: everybody's, one trader's, or the reader's own. */
export type OfferScope = 'public' | 'personal' | 'my';

/** Which offers a list holds. */
export interface OffersFilters {
  offerType: OfferType;
  coin?: string;
  /** What lists of own offers call their coin. */
  coinCurrency?: string;
  /** "global" is every country. */
  countryCode?: string;
  username?: string;
  /** Only offers whose owners are away, or only of those who are here; all of them when absent. */
  offline?: boolean;
  page?: number;
}

/** An own offer as the app holds it, with what is happening to it. */
export interface OwnOffer extends OfferRecord {
  switching?: boolean;
  updatingSchedule?: boolean;
  updateScheduleError?: string;
  deleting?: boolean;
  deleteError?: string;
}

export interface OffersRequest extends OffersFilters {
  offerScope: OfferScope;
  paymentMethods?: string[];
  giftCardType?: string[];
  /** The phone's screen that was pulled down for it. */
  refreshingScreen?: string;
}

export interface OffersAnswer {
  offers: OfferRecord[];
  meta?: PagingMeta;
}
