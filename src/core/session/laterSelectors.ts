import type { RootState } from '@/core/store';
import { flag, value } from './fields';
import { selectUserSettings } from './selectors';

// What the first screens don't ask of a user stands here: a browser fetches it with other pages.

// Verification and security
export const selectUserLevel = value('level');
export const selectDocCountry = value('doc_country');
export const selectUserDocStatus = value('doc_status');
export const selectUserBasicDocStatus = value('basic_doc_status');
export const selectUserPhoneNumberStatus = value('phone_number_status');
export const selectIsPhoneNumberVerified = flag('phone_number_verified');
/** The user should add a phone number. */
export const selectCurrentUserPhoneWarn = flag('phone_warning');
export const selectReferralCoinGift = value('pending_coin_gift');
export const selectUserTouchIdEnabled = flag('touch_id_enabled');
export const selectUserAntiPhishingCode = value('anti_phishing_code');
/** The user wants to enter codes on trusted devices too. */
export const selectAsksOnTrustedDevices = (state: RootState) =>
  selectUserSettings(state, 'trusted_withdrawal_otp_required') === true;
export const selectCurrentUserActionVerifications = value('action_verifications');
export const selectUserStatus = value('status');
/** What document uploads name as their source. */
export const selectVerifySource = value('verify_source');
export const selectUserUsingPassbaseEkyc = flag('using_passbase_ekyc');
export const selectUserUsingSumsubEkyc = flag('using_sumsub_ekyc');
export const selectUserUsingLivenessDetection = flag('using_liveness_detection');
export const selectUserUsingVantorixEkyc = flag('using_vantorix_ekyc');
export const selectUserPerCertifyStatus = value('peer_certify_status');
export const selectAgreedLatestPolicy = flag('policy_agreed');

// Trading and programmes
export const selectCanBuyCoin = flag('can_buy');
export const selectCanSellCoin = flag('can_sell');
export const selectUserAllowedPaymentGatewayFeatures = value('allowed_payment_gateway_features');
export const selectUserMissionOfferCreateEnabled = flag('mission_offer_create_enabled');
export const selectUserMissionOfferEditEnabled = flag('mission_offer_edit_enabled');
export const selectUserMlmEnabled = flag('mlm_enabled');
export const selectUserMlmCertificated = flag('mlm_certificated');
export const selectCurrentCreditBalance = value('credit_balance');
export const selectCurrentUserLaeRank = value('credit_rank');
export const selectUserP2pBankingEnabled = flag('p2p_banking_enabled');
/** Fiat deposits first ask whether the user is ready to pay. */
export const selectUserRemittanceReadinessConfirmationEnabled = flag('remittance_readiness_confirmation_enabled');
export const selectGiftBoxCoinCurrency = value('coin_gift_box_currency');
/** Unix seconds from which the exchange's own coin can be mined again. */
export const selectMineKovraAvailableAtTimestamp = value('next_mine_at');
