/*
 * Suspends an account on request and closes it 30 days later unless the wish was taken back. The
 * routes and the operator's action share the same two functions, which write the state into the
 * user's record, and the timer reads that state again before it closes anything.
 */
import type { CurrentUserRecord } from '@/core/session/records';
import { said } from '../core/languages';
import { type SandboxFeature, signedIn } from '../core/sandbox';
import type { SandboxUser } from '../core/users';
import { accountSafety } from './accountSafety';

const TIME_TO_THINK = 30 * 24 * 60 * 60_000;

/** Whoever wants to leave has time to think about it: only then is the account closed. */
export const closing: SandboxFeature = sandbox => {
  const { api, clock, users, operator } = sandbox;
  const close = (user: SandboxUser): CurrentUserRecord => {
    // Also marks this one request. Nothing cancels the timer, so after asking on day 0, taking it
    // back and asking again on day 10, the timer of day 30 finds another time here and leaves the
    // closing to that of day 40.
    const suspended_at = new Date(clock.now()).toISOString();
    accountSafety(sandbox).tell(user, said('Your account closes in 30 days', 'Tài khoản của bạn sẽ đóng sau 30 ngày'));
    clock.after(TIME_TO_THINK, () => {
      // Taken back meanwhile, and perhaps asked for again.
      if (user.record.status !== 'suspended' || user.record.suspended_at !== suspended_at) return;
      user.isClosed = true;
      users.signOutEverywhere(user.id);
    });
    return Object.assign(user.record, { status: 'suspended', suspended_at });
  };
  const keep = ({ record }: SandboxUser): CurrentUserRecord =>
    Object.assign(record, { status: 'active', suspended_at: undefined });

  api.post('/api/v1/users/suspend', async request => close(signedIn(request)));
  api.post('/api/v1/users/unsuspend', async request => keep(signedIn(request)));

  operator.add({
    name: 'close-account',
    group: 'Accounts',
    label: 'Ask for the account of a user to be closed, or take it back',
    fields: { username: 'linh', closes: 'true' },
    run: ({ username, closes }) => void (closes === 'true' ? close : keep)(users.named(username)),
  });
};
