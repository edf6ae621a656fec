/*
 * Writes new proofs into a user's record, works out the level again and lets everything that
 * depends on it follow. The order matters: the old values are copied first, then the record
 * changes, then gifts, invitations and courses look at it, and at the end the user's room hears of
 * each difference between old and new.
 */
import type { CurrentUserRecord } from '@/core/session/records';
import { newcomerGifts } from '../campaigns/newcomerGifts';
import { levelOf } from '../core/levels';
import type { Sandbox } from '../core/sandbox';
import type { SandboxUser } from '../core/users';
import { learning } from '../distributors/courses/learning';
import { downline } from '../launchpad/mining/downline';
import { standing } from '../p2p/whoTrades';
import { invitations } from '../rewards/referral/invitations';
import { gifts } from '../wallet/withdrawals/gifts';
import { payCoinGift } from './coinGift';

type Proofs = Partial<
  Pick<CurrentUserRecord, 'phone_number_status' | 'phone_number_verified' | 'basic_doc_status' | 'doc_status' | 'level'>
>;

/** Notes what somebody has proven by now, and the level that it brings. Their pages hear of what has changed. */
export function prove(sandbox: Sandbox, user: SandboxUser, proofs: Proofs) {
  const { rooms } = sandbox;
  const { id, record } = user;
  // A copy, because `record` itself is changed below and the comparisons need the old values.
  const before = { ...record };
  Object.assign(record, proofs);
  // Whatever somebody calls themselves later: their documents keep the name.
  if (record.doc_status === 'verified') user.realName ??= record.name ?? record.username;
  // A proof without a level keeps the one proven earlier. `levelOf` then has the last word on what
  // the record shows.
  user.provenLevel = proofs.level ?? user.provenLevel;
  Object.assign(record, levelOf(record, user.provenLevel), { phone_warning: !record.phone_number_verified });
  if (record.phone_number_verified) {
    payCoinGift(sandbox, user);
    gifts(sandbox).claimAll(user);
  }
  newcomerGifts(sandbox).prove(user);
  invitations(sandbox).proven(user);
  learning(sandbox).prove(user);
  // Only the step across 2 counts: from 1 to 2 it runs, from 2 to 3 it doesn't. No level counts as
  // 0.
  if ((before.level ?? 0) < 2 && (record.level ?? 0) >= 2) downline(sandbox).prove(user);

  const { phone_number_status, phone_number_verified, basic_doc_status, doc_status, level } = record;
  const tell = (event: string, facts: Proofs) => rooms.send(`${id}:user_${id}`, event, facts);
  if (phone_number_status !== before.phone_number_status)
    tell('phone_number_status_changed', { phone_number_status, phone_number_verified });
  if (basic_doc_status !== before.basic_doc_status) tell('basic_doc_status_changed', { basic_doc_status, level });
  if (doc_status !== before.doc_status) standing(sandbox).changed(user);
  // A new level is told even if the documents are as before, as when a phone number alone changes
  // it.
  if (doc_status !== before.doc_status || level !== before.level) tell('doc_status_changed', { doc_status, level });
}
