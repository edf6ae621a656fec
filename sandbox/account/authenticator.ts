import type { FastifyRequest } from 'fastify';
import { oneTimeCode } from '@/core/biometrics/oneTimeCode';
import { refuse } from '../core/refuse';
import { signedIn } from '../core/sandbox';
import { secretCode } from '../core/secrets';
import { service } from '../core/service';
import type { SandboxUser } from '../core/users';
import { wrongCodes } from './wrongCodes';

/** What gives codes: the app on a phone, or the phone itself, which asks for a fingerprint or face first. */
type Source = 'app' | 'touchId';

interface Authenticator {
  /** A new secret for a source that is being set up. Each call ends the one before: somebody may have read that. */
  secretFor(user: SandboxUser, source: Source): string;
  /** From now on the codes of this source count. */
  turnOn(user: SandboxUser, source: Source): void;
  turnOff(user: SandboxUser, source: Source): void;
  /** Whether any source is on. Whoever has none gets codes by mail. */
  isOn(user: SandboxUser): boolean;
  /**
   * Whether a source that is on (or, named, is being set up) gives this code now. Each code is good once, and nobody can
   * guess on and on.
   */
  accepts(request: FastifyRequest, code: unknown, settingUp?: Source): boolean;
  /** The same, and refuses a wrong code in words. */
  demand(request: FastifyRequest, code: unknown, settingUp?: Source): void;
}

interface Key {
  secret: string;
  isOn: boolean;
  /** The half minutes whose code was used. */
  spent: Set<number>;
}

type Keys = Partial<Record<Source, Key>>;

const FLAGS = { app: 'authenticator_enabled', touchId: 'touch_id_enabled' } as const;
const STEP_MS = 30_000;

/** The codes that protect accounts, checked as any exchange does it (RFC 6238): one step of drift is allowed. */
export const authenticator = service((sandbox): Authenticator => {
  const { clock } = sandbox;
  const all = new Map<number, Keys>();

  function keysOf({ id }: SandboxUser) {
    const keys = all.get(id) ?? {};
    all.set(id, keys);
    return keys;
  }

  const newSecret = () => secretCode(32, 'ABCDEFGHIJKLMNOPQRSTUVWXYZ234567');

  const stepAt = (time: number) => Math.floor(time / STEP_MS);
  const codeAt = ({ secret }: Key, step: number) => oneTimeCode(secret, step * STEP_MS);

  /** Phones live in the real world, whatever day the sandbox plays; only the pages of tests live in its time. */
  const goodSteps = ({ spent }: Key) =>
    [Date.now(), clock.now()]
      .flatMap(time => [-1, 0, 1].map(drift => stepAt(time) + drift))
      .filter(step => !spent.has(step));

  /** Whoever just used the code on their phone sees the next one at once, so that nobody waits here. */
  const nextCode = (key: Key) => {
    const now = stepAt(Date.now());
    return codeAt(key, key.spent.has(now) ? now + 1 : now);
  };

  function isGood(keys: Keys, typed: string, settingUp?: Source) {
    const counting = settingUp ? [keys[settingUp]] : Object.values(keys).filter(({ isOn }) => isOn);
    for (const key of counting) {
      if (!key) continue; // nobody has begun to set it up
      const step = goodSteps(key).find(one => codeAt(key, one) === typed);
      if (step === undefined) continue;
      key.spent.add(step);
      return true;
    }
    return false;
  }
  const accepts: Authenticator['accepts'] = (request, code, settingUp) =>
    wrongCodes(sandbox).judge(request, () =>
      isGood(keysOf(signedIn(request)), String(code ?? '').replace(/\s/g, ''), settingUp),
    );

  return {
    secretFor(user, source) {
      const keys = keysOf(user);
      if (keys[source]?.isOn) refuse('This is already on.', 'Tính năng này đã được bật.');
      const key: Key = { secret: newSecret(), isOn: false, spent: new Set() };
      keys[source] = key;
      if (source === 'app') user.authenticatorCode = () => nextCode(key);
      return key.secret;
    },
    turnOn(user, source) {
      const key = keysOf(user)[source];
      if (!key) refuse('Start again, please.', 'Vui lòng thực hiện lại từ đầu.');
      key.isOn = true;
      user.record[FLAGS[source]] = true;
    },
    turnOff(user, source) {
      delete keysOf(user)[source];
      user.record[FLAGS[source]] = false;
      if (source === 'app') delete user.authenticatorCode;
    },
    isOn: ({ record }) => Object.values(FLAGS).some(flag => record[flag]),
    accepts,
    demand(request, code, settingUp) {
      if (!accepts(request, code, settingUp))
        refuse(
          'This code is not right. Enter the newest one from your authenticator app; each works once.',
          'Mã không đúng. Hãy nhập mã mới nhất trong ứng dụng xác thực; mỗi mã chỉ dùng được một lần.',
          'wrong_authy',
        );
    },
  };
});
