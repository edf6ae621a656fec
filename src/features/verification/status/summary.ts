/*
 * Turns the list of verification levels into one translated sentence. A step that can be taken now
 * comes first, then a review in progress, then a permanent refusal, so the order of the checks
 * decides which message wins.
 */
import { isFiatWalletTechnicallyPossible } from '@/core/amounts';
import type { CurrentUserRecord } from '@/core/session/records';
import { translate } from '@/i18n';
import { isBarred } from '../isBarred';
import { isInReview } from '../isInReview';
import { isProved, type LevelItem } from './levels';

/** The first thing that is still to be done. */
export const nextOf = (items: LevelItem[]) => items.find(({ step }) => step?.action === 'verify');

/** Where somebody stands, in a sentence: what comes next and why, or what they wait for. Nothing if that isn't known. */
export function summaryOf(items: LevelItem[], user?: CurrentUserRecord) {
  const next = nextOf(items);
  const open = items.filter(item => !isProved(item));
  if (next?.status === 'rejected') return translate(next.verifyFor === 'bank' ? 'kyc_refused_bank' : 'kyc_refused');
  if (next) return whatFor(next, items, isBarred(user));
  if (open.some(({ status }) => isInReview(status))) return translate('kyc_in_review');
  const refused = open.find(({ status }) => status === 'permanently_rejected');
  if (refused)
    return translate(refused.verifyFor === 'bank' ? 'bank_verification_over_mismatched' : 'kyc_rejected_description');
  // One unknown status is enough to say nothing rather than claim that all is done. An empty list
  // has no open item and ends in `kyc_done_for_now`.
  return open.some(({ status }) => status === 'unknown') ? undefined : translate('kyc_done_for_now');
}

/**
 * The bank and, where a fiat wallet is possible, the phone are answered before `mayNotTrade` is
 * looked at, so barred users still get those sentences.
 */
function whatFor({ verifyFor }: LevelItem, items: LevelItem[], mayNotTrade: boolean) {
  if (verifyFor === 'bank') return translate('kyc_next_bank');
  if (verifyFor === 'phone' && isFiatWalletTechnicallyPossible()) return translate('kyc_next_phone');
  if (mayNotTrade) return undefined; // the others promise trades
  if (verifyFor === 'phone') return translate('kyc_next_phone_coins');
  if (verifyFor === 'basic-documents') return translate('kyc_next_basic_documents');
  // A basic-documents level anywhere in the list, whatever its status, makes this the second
  // check.
  const isSecondCheck = items.some(item => item.verifyFor === 'basic-documents');
  return translate(isSecondCheck ? 'kyc_next_full_documents' : 'kyc_next_documents');
}
