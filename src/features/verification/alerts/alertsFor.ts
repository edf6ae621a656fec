import { serverNow } from '@/core/clock';
import type { CurrentUserRecord } from '@/core/session/records';
import { hasDocumentsToSend } from '../hasDocumentsToSend';
import { isAuthenticatorRemoval } from './isAuthenticatorRemoval';

interface Facts {
  user: CurrentUserRecord;
  page: string;
  hasNewDevices: boolean;
}
type Rule = (facts: Facts) => boolean;

const isAhead = (unixSeconds = 0) => unixSeconds * 1000 > serverNow();

/** What has happened to an account, the most pressing first. */
const events = {
  locked: ({ user }) => user.status === 'banned',
  closing: ({ user }) => user.status === 'suspended' && !!user.suspended_at,
  newDevices: ({ hasNewDevices }) => hasNewDevices,
  accessLimited: ({ user }) => user.is_in_blacklist === true || !!user.access_needs?.length,
  authenticatorRemoval: ({ user }) => !!user.action_verifications?.some(isAuthenticatorRemoval),
  transfersStopped: ({ user }) => isAhead(user.coin_transfers_stopped_until),
  delayedOperation: ({ user }) => isAhead(user.delayed_operation?.approve_scheduled_at_timestamp),
} satisfies Record<string, Rule>;

const MISSING = ['empty', 'not_uploaded', 'uploading', 'rejected', 'unverified'];

/** What its owner could do next. Until the servers have said how something stands, nothing is said about it. */
const advice = {
  addPhone: ({ user }) => !user.phone_number_verified && (user.phone_warning === true || !!user.pending_coin_gift),
  verifyPhone: ({ user }) => user.phone_number_verified === false,
  // The market says so itself, beside its offers.
  verifyDocuments: ({ user, page }) =>
    page !== 'root.landing' && MISSING.includes(user.doc_status ?? '') && hasDocumentsToSend(user),
  allowVpn: ({ user }) => user.uses_vpn === true && !user.vpn_access,
  // Nothing depends on it, so it is said where people look after their account. Whose level is unknown, is still loading.
  authenticator: ({ user, page }) =>
    page === 'root.settings' && user.level !== undefined && !user.authenticator_enabled && !user.touch_id_enabled,
} satisfies Record<string, Rule>;

export type AlertName = keyof typeof events | keyof typeof advice;

const applying = <Name extends string>(rules: Record<Name, Rule>, facts: Facts) =>
  (Object.keys(rules) as Name[]).filter(name => rules[name](facts));

/** What somebody reads above a page: everything that has happened, or else the one thing to do next. */
export function alertsFor(facts: Facts): AlertName[] {
  // Until it is open again, its owner can do nothing about the rest.
  if (events.locked(facts)) return ['locked'];
  const happened = applying(events, facts);
  return happened.length > 0 ? happened : applying(advice, facts).slice(0, 1);
}
