import { forPeople } from '../core/people';
import { refuse } from '../core/refuse';
import { type SandboxFeature, signedIn } from '../core/sandbox';
import { actionConfirmations } from './actionConfirmations';
import { authenticator } from './authenticator';
import { devices } from './devices';

type CodeBody = { authy_code?: string } | null;
/** Those that change only with a code. */
const SETTINGS = ['withdrawal_whitelist_enabled', 'trusted_withdrawal_otp_required'] as const;
type Confirmation = { Params: { id: string } };

/** Proving once more who one is: the authenticator app, and the actions that wait for a code. */
export const secondFactor: SandboxFeature = sandbox => {
  const { api, users, operator } = sandbox;
  const codes = authenticator(sandbox);
  /** Users for whom an earlier change is still under way. */
  const delayed = new Set<number>();

  api.get('/api/v1/authenticator', async request => {
    const user = signedIn(request);
    const secret = codes.secretFor(user, 'app');
    const label = encodeURIComponent(`Vantorix:${user.record.username}`);
    return { secret, otpauth_url: `otpauth://totp/${label}?secret=${secret}&issuer=Vantorix` };
  });
  api.post<{ Body: CodeBody }>('/api/v1/authenticator/enable', async request => {
    const user = signedIn(request);
    codes.demand(user, request.body?.authy_code, 'app');
    codes.turnOn(user, 'app');
    return true;
  });
  api.post<{ Body: CodeBody }>('/api/v1/authenticator/disable', async request => {
    const user = signedIn(request);
    codes.demand(user, request.body?.authy_code);
    codes.turnOff(user, 'app');
    return true;
  });

  api.post<{ Body: CodeBody }>('/api/v1/touch_id/enable', async request => {
    const user = signedIn(request);
    const secret = codes.secretFor(user, 'touchId');
    codes.demand(user, request.body?.authy_code);
    codes.turnOn(user, 'touchId');
    return { secret };
  });
  api.post<{ Body: CodeBody }>('/api/v1/touch_id/disable', async request => {
    const user = signedIn(request);
    codes.demand(user, request.body?.authy_code);
    codes.turnOff(user, 'touchId');
    return true;
  });
  api.post<{ Body: { state: boolean; name: string; authy_code?: string } }>(
    '/api/v1/users/toggle_setting',
    async request => {
      const user = signedIn(request);
      const { state, name, authy_code } = request.body;
      const setting = SETTINGS.find(one => one === name);
      if (!setting) refuse('There is no such setting.', 'Không có cài đặt này.');
      if (delayed.has(user.id)) return { delayed_disable_ongoing: true };
      if (!codes.accepts(user, authy_code)) return { wrong_authy: true };
      if (setting === 'withdrawal_whitelist_enabled') user.record[setting] = state;
      else user.record.settings = { ...user.record.settings, [setting]: state };
      return { success: true };
    },
  );
  operator.add({
    name: 'delay-setting-changes',
    group: 'Accounts',
    label: 'Keep a user from changing security settings, as while an earlier change is under way ("true" or "false")',
    fields: { username: 'thandi', value: 'true' },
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
  api.post<Confirmation & { Body: { token?: string; trust_this_device?: boolean } | null }>(
    '/api/v1/action_confirmations/:id/confirm',
    async request => {
      const confirmed = confirmations.confirm(signedIn(request), Number(request.params.id), request.body?.token);
      if (request.body?.trust_this_device) devices(sandbox).trust(request);
      return confirmed;
    },
  );

  forPeople(sandbox, { thandi: true }, user => {
    codes.secretFor(user, 'app');
    codes.turnOn(user, 'app');
    user.record.withdrawal_whitelist_enabled = true;
  });
};
