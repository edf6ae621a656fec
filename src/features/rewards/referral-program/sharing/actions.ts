/*
 * Actions for mailing an invitation: one asks for it, the other two carry the server's answer or
 * the failure message to the slice.
 */
import { action } from '@/core/store/action';

const type = (name: string) => `vantorix/referralProgram/${name}`;

/** Asks the exchange to write to a friend. */
export const sendReferralEmail = action<{ email: string }>(type('SEND_REFERRAL_EMAIL'));
export const sendReferralEmailSuccess = action<{ data: unknown }>(type('SEND_REFERRAL_EMAIL_SUCCESS'));
export const sendReferralEmailError = action<{ message: string }>(type('SEND_REFERRAL_EMAIL_ERROR'));
