import type { AccessDevice } from '@/features/verification/access-devices/records';

/** The signed-in user as the server sends it. Any field may be absent: a flag then means no, a list none. */
export interface CurrentUserRecord {
  id: number;
  username: string;
  name?: string;
  email?: string;
  country_code?: string;
  /** "banned" and "suspended" restrict the account. */
  status?: string;
  suspended_at?: string;
  account_closeable?: boolean;
  /** New ones, from which the account was opened lately. */
  recent_access_devices?: AccessDevice[];
  /** Opens the user's own socket rooms. */
  socket_token?: string;
  /** The user's name in the support messenger, and the proof that it is theirs. */
  intercom_id?: string;
  intercom_hash?: string;

  level?: number;
  level_name?: string;
  kyc_level?: number;
  doc_status?: string;
  basic_doc_status?: string;
  doc_country?: string;
  /** Countries that the user may trade in beside their own. */
  trading_countries?: string[];
  phone_number_status?: string;
  phone_number_verified?: boolean;
  phone_warning?: boolean;
  last_passbase_verification_created_at?: string;
  verify_source?: string;
  using_liveness_detection?: boolean;
  using_passbase_ekyc?: boolean;
  using_sumsub_ekyc?: boolean;
  using_vantorix_ekyc?: boolean;
  peer_certify_status?: string;

  authenticator_enabled?: boolean;
  touch_id_enabled?: boolean;
  anti_phishing_code?: string;
  withdrawal_whitelist_enabled?: boolean;
  vpn_access?: boolean;
  /** The request for this record came through a VPN. */
  uses_vpn?: boolean;
  whitelist_vpn_ips?: string;
  action_verifications?: ActionVerification[];
  /** Unix seconds until which no coin can be sent, after a change of what protects the account. */
  coin_transfers_stopped_until?: number;
  /** Something that was asked for and is carried out later, so that its owner can still stop it. */
  delayed_operation?: DelayedOperation;
  notification_settings?: Record<string, boolean>;
  policy_agreed?: boolean;
  /** Countries whose market asked for an agreement of its own, and got it. */
  agreed_site_countries?: string[];

  is_in_blacklist?: boolean;
  /** What is closed to the user until they have done this. */
  access_needs?: ('documents' | 'phone' | 'authenticator')[];
  can_buy?: boolean;
  can_sell?: boolean;
  p2p_v2_enabled?: boolean;
  p2p_offer_list_v2_1_enabled?: boolean;
  trusted_banker?: boolean;
  /** What the user earns by moving money for others, as a share of it: now, and once there are more trades. */
  current_p2p_trade_shared_fee_rate?: number;
  next_p2p_trade_shared_fee_rate?: number;
  /** Offers for the country's own token ask for a high one. */
  banker_score?: number;
  p2p_banking_names?: string[];
  /** Trades that wait for somebody to act. */
  active_trades_count?: number;
  allowed_payment_gateway_features?: string[];
  p2p_banking_enabled?: boolean;
  /** The user brings people to the exchange, and its partner team knows them. */
  partner_program_activated?: boolean;
  remittance_readiness_confirmation_enabled?: boolean;
  mission_offer_create_enabled?: boolean;
  mission_offer_edit_enabled?: boolean;
  mlm_enabled?: boolean;
  mlm_certificated?: boolean;
  /** Points of the distributor network, and the rank that they bring: "silver". */
  credit_balance?: number;
  credit_rank?: string;
  max_amount_by_level_enabled?: boolean;
  investment_contest_enabled?: boolean;
  default_referral_link?: { id: number; code: string };
  /** The code or name of whoever invited this user. */
  referral_code?: string;
  pending_coin_gift?: ReferralCoinGift;
  coin_gift_box_currency?: string;
  /** Unix seconds from which the exchange's own coin can be mined again. */
  next_mine_at?: number;
  /** Friends who still have to verify may be reminded now. */
  can_remind_friend_kyc?: boolean;

  /** Switches of this user: mostly flags, some name a version ("4.2"). */
  testing_features?: Record<string, boolean | string>;
  settings?: Record<string, unknown>;
  web_app_reviewed?: boolean;
  trading_volume_display_mode?: string;
  first_trade_at?: string;
  last_mine_kovra_at?: string;
  total_volume?: number;
  total_on_off_ramp_volume_in_usdt?: number;
  ab_testing_variant?: string;
}

export interface DelayedOperation {
  /** What was asked for, in words. */
  service: string;
  approve_scheduled_at_timestamp: number;
}

/** A request to change how the account is protected, which waits for the support team. */
export interface ActionVerification {
  id?: number;
  /** "disable_authenticator!" … */
  action: string;
  created_at?: string;
}

/** A coin that somebody sent to a phone number and that waits until the number is verified. */
export interface ReferralCoinGift {
  receiver_phone_number: string;
  coin_amount: string;
  coin_currency: string;
  sender_username: string;
}

/** What the server answers to somebody on the way in. */
export interface LoginResult {
  /** The step that is still missing; anything else: signed in. */
  status?:
    | 'username_required'
    | 'referral_suggested'
    | 'policy_agreement_required'
    | 'login_confirmation_required'
    | (string & {});
  user?: CurrentUserRecord;
  /** Good for the next step, once. */
  login_token?: string;
  suggested_referral_code_or_username?: string;
  referral_code?: string;
  /** Whose link it is that was not asked for here: a username, or the address of somebody new. */
  account_name?: string;
}
