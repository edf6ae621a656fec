import { forPeople } from '../core/people';
import { type SandboxFeature, signedIn } from '../core/sandbox';
import { authenticator } from './authenticator';

type CodeBody = { authy_code?: string } | null;

/** Turning the authenticator app on and off. */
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

  forPeople(sandbox, { thandi: true }, user => codes.turnOn(user, 'app'));
};
