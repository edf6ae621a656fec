import { authenticate } from './biometrics';
import { keychain } from './keychain';
import type { GuardedSecrets } from './records';

/** A browser has no such store: the same prompt comes first, and the secret stays in memory. */
export const guardedSecrets: GuardedSecrets = {
  write: (name, secret) => keychain.write('guarded', secret, name),
  async read(name, reason) {
    await authenticate({ reason });
    return (await keychain.read(name))?.secret;
  },
  remove: name => keychain.remove(name),
};
