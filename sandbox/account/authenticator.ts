import { oneTimeCode } from '@/core/biometrics/oneTimeCode';
import { said } from '../core/languages';
import { makeRandom } from '../core/random';
import { Refusal } from '../core/sandbox';
import { service } from '../core/service';
import type { SandboxUser } from '../core/users';

/** What gives codes: the app on a phone, or the phone itself, which asks for a fingerprint or face first. */
type Source = 'app' | 'touchId';

interface Authenticator {
  /** The secret of a source that is being set up: the same until `turnOn`, never told again after that. */
  secretFor(user: SandboxUser, source: Source): string;
  /** From now on the codes of this source count. */
  turnOn(user: SandboxUser, source: Source): void;
  turnOff(user: SandboxUser, source: Source): void;
  /**
   * Whether a source that is on (or, named, is being set up) gives this code now. Each code is good once; five wrong
   * ones in a row, and the user is refused for a minute.
   */
  accepts(user: SandboxUser, code: unknown, settingUp?: Source): boolean;
  /** The same, and refuses a wrong code in words. */
  demand(user: SandboxUser, code: unknown, settingUp?: Source): void;
}

interface Key {
  secret: string;
  isOn: boolean;
  /** When the last code that was used belongs; older ones are spent too. */
  lastStep: number;
}

interface Guard {
  keys: Partial<Record<Source, Key>>;
  wrong: number;
  lockedUntil: number;
}

const FLAGS = { app: 'authenticator_enabled', touchId: 'touch_id_enabled' } as const;
const STEP_MS = 30_000;
const MOST_WRONG = 5;
const LOCK_MS = 60_000;

/** Authenticator apps live in the real world, whatever day the sandbox plays. */
const stepNow = () => Math.floor(Date.now() / STEP_MS);

/** The codes that protect accounts, checked as any exchange does it (RFC 6238): one step of drift is allowed. */
export const authenticator = service((sandbox): Authenticator => {
  const { clock, options } = sandbox;
  const random = makeRandom(options.seed + 6238); // its own chance: a secret more changes nothing elsewhere
  const guards = new Map<number, Guard>();

  function guardOf({ id }: SandboxUser) {
    const guard = guards.get(id) ?? { keys: {}, wrong: 0, lockedUntil: 0 };
    guards.set(id, guard);
    return guard;
  }

  function keyOf(user: SandboxUser, source: Source) {
    const { keys } = guardOf(user);
    const secret = () =>
      Array.from({ length: 32 }, () => random.pick([...'ABCDEFGHIJKLMNOPQRSTUVWXYZ234567'])).join('');
    keys[source] ??= { secret: secret(), isOn: false, lastStep: 0 };
    return keys[source];
  }

  const goodSteps = ({ lastStep }: Key) => [-1, 0, 1].map(drift => stepNow() + drift).filter(step => step > lastStep);
  const codeAt = ({ secret }: Key, step: number) => oneTimeCode(secret, step * STEP_MS);

  /** Whoever just used the code on their phone sees the next one at once, so that nobody waits here. */
  const nextCode = (key: Key) => codeAt(key, Math.max(stepNow(), key.lastStep + 1));

  function accepts(user: SandboxUser, code: unknown, settingUp?: Source) {
    const guard = guardOf(user);
    if (guard.lockedUntil > clock.now())
      throw new Refusal(
        429,
        said(
          'Too many wrong codes. Try again in a minute.',
          'Bạn đã nhập sai quá nhiều lần. Hãy thử lại sau một phút.',
        ),
      );
    const keys = settingUp ? [keyOf(user, settingUp)] : Object.values(guard.keys).filter(({ isOn }) => isOn);
    for (const key of keys) {
      const step = goodSteps(key).find(one => codeAt(key, one) === String(code ?? '').replace(/\s/g, ''));
      if (step === undefined) continue;
      key.lastStep = step;
      guard.wrong = 0;
      return true;
    }
    guard.wrong += 1;
    if (guard.wrong >= MOST_WRONG) Object.assign(guard, { wrong: 0, lockedUntil: clock.now() + LOCK_MS });
    return false;
  }

  return {
    secretFor(user, source) {
      const { secret, isOn } = keyOf(user, source);
      if (isOn) throw new Refusal(422, said('This is already on.', 'Tính năng này đã được bật.'));
      return secret;
    },
    turnOn(user, source) {
      const key = keyOf(user, source);
      key.isOn = true;
      user.record[FLAGS[source]] = true;
      if (source === 'app') user.authenticatorCode = () => nextCode(key);
    },
    turnOff(user, source) {
      delete guardOf(user).keys[source];
      user.record[FLAGS[source]] = false;
      if (source === 'app') delete user.authenticatorCode;
    },
    accepts,
    demand(user, code, settingUp) {
      if (!accepts(user, code, settingUp))
        throw new Refusal(
          422,
          said(
            'This code is not right. Enter the newest one from your authenticator app; each works once.',
            'Mã không đúng. Hãy nhập mã mới nhất trong ứng dụng xác thực; mỗi mã chỉ dùng được một lần.',
          ),
          'wrong_authy',
        );
    },
  };
});
