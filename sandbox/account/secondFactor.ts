import { forPeople } from '../core/people';
import { type SandboxFeature, signedIn } from '../core/sandbox';
import { actionConfirmations } from './actionConfirmations';
import { authenticator } from './authenticator';

type CodeBody = { authy_code?: string } | null;
type Confirmation = { Params: { id: string } };

/** Proving once more who one is: the authenticator app, and the actions that wait for a code. */
export const secondFactor: SandboxFeature = sandbox => {
  const { api } = sandbox;
  const codes = authenticator(sandbox);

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

  const confirmations = actionConfirmations(sandbox);
  api.get<Confirmation>('/api/v1/action_confirmations/:id', async request =>
    confirmations.of(signedIn(request), Number(request.params.id)),
  );
  api.post<Confirmation & { Body: { token?: string } | null }>(
    '/api/v1/action_confirmations/:id/confirm',
    async request => confirmations.confirm(signedIn(request), Number(request.params.id), request.body?.token),
  );

  forPeople(sandbox, { thandi: true }, user => codes.turnOn(user, 'app'));
};
