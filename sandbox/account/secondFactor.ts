/*
 * Turns the sources of a user's codes on and off, changes two settings that need a code, and
 * answers for actions that wait to be confirmed. Turning on the app takes two requests: the first
 * hands out a secret and mails a code, the second wants that code together with one from the app.
 * Other changes to sources and settings take one request, and the code is checked before the
 * change is made. Each of these changes is then passed to `safety.changed`. Set-ups under way and
 * users held back by the operator are kept here by user id, outside the user's record.
 */
import { said } from '../core/languages';
import { forPeople } from '../core/people';
import { refuse } from '../core/refuse';
import { type SandboxFeature, signedIn } from '../core/sandbox';
import { accountSafety } from './accountSafety';
import { actionConfirmations } from './actionConfirmations';
import { authenticator } from './authenticator';
import { mailedCodes } from './mailedCodes';
import { proofs } from './proofs';

/**
 * `authy_code` goes with every change here. `mailed_code` is read only when the app is turned on.
 */
type CodeBody = { authy_code?: string; mailed_code?: string };
/** Those that change only with a code. */
const SETTINGS = ['withdrawal_whitelist_enabled', 'trusted_withdrawal_otp_required'] as const;
/**
 * By setting, then by the state it has just got: switching the whitelist off gives "Coins can go
 * to any address now".
 */
const NEWS = {
  withdrawal_whitelist_enabled: {
    on: said(
      'Coins can only be withdrawn to your saved addresses now',
      'Từ nay coin chỉ có thể rút về các địa chỉ đã lưu',
    ),
    off: said('Coins can go to any address now', 'Từ nay coin có thể đến mọi địa chỉ'),
  },
  trusted_withdrawal_otp_required: {
    on: said('Trusted devices need a code now', 'Từ nay thiết bị tin cậy cũng cần mã'),
    off: said('Trusted devices need no code now', 'Từ nay thiết bị tin cậy không cần mã'),
  },
};
/**
 * How long a started set-up of the app can be finished.
 */
const HALF_AN_HOUR = 30 * 60_000;
type Confirmation = { Params: { id: string } };

/** Proving once more who one is: the authenticator app, and the actions that wait for a code. */
export const secondFactor: SandboxFeature = sandbox => {
  const { api, clock, users, operator } = sandbox;
  const codes = authenticator(sandbox);
  /** Users for whom an earlier change is still under way. */
  const delayed = new Set<number>();

  const safety = accountSafety(sandbox);
  const mailed = mailedCodes(sandbox);
  /** By user: the mailed code that turns on the app which is being set up. */
  const setUps = new Map<number, { code: string; until: number }>();

  // Whoever sits at an open browser has no way into the mailbox: without that, their own phone would guard the account.
  api.post('/api/v1/authenticator', async request => {
    const user = signedIn(request);
    const secret = codes.secretFor(user, 'app');
    const code = mailed.send(request, said('Code to turn on the authenticator app', 'Mã để bật ứng dụng xác thực'));
    // Starting again replaces the earlier entry, so the code from an older mail no longer counts
    // and the half hour begins anew.
    setUps.set(user.id, { code, until: clock.now() + HALF_AN_HOUR });
    // Encoded as a whole, colon included, so that no sign in the username can break the address
    // apart.
    const label = encodeURIComponent(`Vantorix:${user.record.username}`);
    return { secret, otpauth_url: `otpauth://totp/${label}?secret=${secret}&issuer=Vantorix` };
  });
  api.post<{ Body: CodeBody }>('/api/v1/authenticator/enable', async request => {
    const user = signedIn(request);
    const setUp = setUps.get(user.id);
    // Covers both a set-up that was never started and one that has run out. At the very
    // millisecond of `until` it is still good.
    if (!setUp || setUp.until < clock.now())
      refuse(
        'This took too long. Start again to get a new key and a new code.',
        'Đã quá thời gian. Hãy thực hiện lại từ đầu để nhận khóa mới và mã mới.',
      );
    // A wrong code leaves the set-up in place, so the user can try again with the same mail until
    // the time is over.
    if (!mailed.isRight(request, setUp.code, request.body.mailed_code))
      refuse(
        'The code from our email is not right. Enter the one from the newest email.',
        'Mã trong email không đúng. Hãy nhập mã trong email mới nhất.',
        'wrong_mailed_code',
      );
    // Names the app as the source, since it is turned on only further down: this code shows that
    // the new phone really holds the secret.
    codes.demand(request, request.body.authy_code, 'app');
    // Comes after both proofs: removed sooner, a mistyped app code would force the user to start
    // over. Once removed, the same mailed code can't finish a second set-up.
    setUps.delete(user.id);
    codes.turnOn(user, 'app');
    safety.changed(user, said('The authenticator app was turned on', 'Đã bật ứng dụng xác thực'));
    return true;
  });
  api.post<{ Body: CodeBody }>('/api/v1/authenticator/disable', async request => {
    const user = signedIn(request);
    codes.demand(request, request.body.authy_code);
    codes.turnOff(user, 'app');
    safety.changed(user, said('The authenticator app was turned off', 'Đã tắt ứng dụng xác thực'));
    return true;
  });

  api.post<{ Body: CodeBody }>('/api/v1/touch_id/enable', async request => {
    const user = signedIn(request);
    // Fetched first but returned only at the end, so a request that `demand` refuses never gets to
    // see it.
    const secret = codes.secretFor(user, 'touchId');
    codes.demand(request, request.body.authy_code);
    codes.turnOn(user, 'touchId');
    safety.changed(user, said('Touch ID or Face ID was turned on', 'Đã bật Touch ID hoặc Face ID'));
    return { secret };
  });
  api.post<{ Body: CodeBody }>('/api/v1/touch_id/disable', async request => {
    const user = signedIn(request);
    codes.demand(request, request.body.authy_code);
    codes.turnOff(user, 'touchId');
    safety.changed(user, said('Touch ID or Face ID was turned off', 'Đã tắt Touch ID hoặc Face ID'));
    return true;
  });
  api.post<{ Body: { state: boolean; name: string; authy_code?: string } }>(
    '/api/v1/users/toggle_setting',
    async request => {
      const user = signedIn(request);
      const { state, name, authy_code } = request.body;
      // An unknown name gives undefined and is refused below, so a request can't write to any
      // other field of the record.
      const setting = SETTINGS.find(one => one === name);
      if (!setting) refuse('There is no such setting.', 'Không có cài đặt này.');
      // Answered before the code is looked at, so a held-back user gets this reply whether the
      // code is right or wrong.
      if (delayed.has(user.id)) return { delayed_disable_ongoing: true };
      // `accepts` gives a yes or no where `demand` refuses, so a wrong code is reported here in an
      // ordinary answer.
      if (!codes.accepts(request, authy_code)) return { wrong_authy: true };
      // The two settings live in different places: the whitelist directly on the record, the other
      // one under `settings`, which is copied so that its other entries survive.
      if (setting === 'withdrawal_whitelist_enabled') user.record[setting] = state;
      else user.record.settings = { ...user.record.settings, [setting]: state };
      safety.changed(user, NEWS[setting][state ? 'on' : 'off']);
      return { success: true };
    },
  );
  operator.add({
    name: 'delay-setting-changes',
    group: 'Accounts',
    label: 'Keep a user from changing security settings, as while an earlier change is under way ("true" or "false")',
    fields: { username: 'thandi', value: 'true' },
    // Any value but "true" lets the user change settings again.
    run({ username, value }) {
      const { id } = users.named(username);
      if (value === 'true') delayed.add(id);
      else delayed.delete(id);
    },
  });

  const confirmations = actionConfirmations(sandbox);
  api.get<Confirmation>('/api/v1/action_confirmations/:id', async request =>
    confirmations.of(signedIn(request), Number(request.params.id)),
  );
  api.post<Confirmation & { Body: { token?: string; trust_this_device?: boolean } }>(
    '/api/v1/action_confirmations/:id/confirm',
    async request => {
      const confirmed = confirmations.confirm(request, Number(request.params.id), request.body.token);
      // Stands after `confirm`, so if that throws, the device gains no trust. Going through
      // `proofs` also reports newly given trust to `safety.changed`.
      if (request.body.trust_this_device) proofs(sandbox).trustDevice(request);
      return confirmed;
    },
  );
  // The signed-in user is handed over with the number, as in the request that reads a
  // confirmation.
  api.post<Confirmation>('/api/v1/action_confirmations/:id/cancel', async request => {
    confirmations.deny(signedIn(request), Number(request.params.id));
    return true;
  });

  // Thandi starts with the app on and the whitelist in force. This skips the mailed code and the
  // notice, and takes the secret before turning the app on, in the same order as the requests
  // above.
  forPeople(sandbox, { thandi: true }, user => {
    codes.secretFor(user, 'app');
    codes.turnOn(user, 'app');
    user.record.withdrawal_whitelist_enabled = true;
  });
};
