import type { KeyKeeper } from '@/core/biometrics/keyKeeper';
import { translate } from '@/i18n';
import { invokeShell } from './invokeShell';
import type { ToShell } from './messages';
import { send } from './send';

type Notice = 'TOUCH_ID_AVAILABILITY' | 'TOUCH_ID_CONFIRMED_WITHOUT_TOKEN';
const waiting = new Map<Notice, (isYes: boolean) => void>();

/** The phone app tells these by a notice and not by an answer. */
export const tellPhoneKeys = (name: Notice, isYes: boolean) => waiting.get(name)?.(isYes);

const askFor = (name: Notice, question: ToShell, payload?: string) =>
  new Promise<boolean>(resolve => {
    waiting.set(name, resolve);
    send(question, payload);
  });

const isYes = (answer: string) => answer === '1';

/** Time for an answer that is on its way. */
const MOMENT = 1000;

/**
 * The phone app says nothing when somebody closes its prompt. As long as that is open nobody can touch the page: the next
 * touch tells.
 */
const promptClosed = () =>
  new Promise<undefined>(resolve => {
    globalThis.addEventListener?.('pointerdown', () => setTimeout(resolve, MOMENT), { capture: true, once: true });
  });

/** The phone app around the website sees the finger or face, and keeps the keys. */
export const phoneKeys: KeyKeeper = {
  isAvailable: () => askFor('TOUCH_ID_AVAILABILITY', 'CHECK_TOUCH_ID_AVAILABILITY'),
  seeUser: () =>
    askFor('TOUCH_ID_CONFIRMED_WITHOUT_TOKEN', 'CONFIRM_WITH_TOUCH_ID_WITHOUT_TOKEN', translate('Authen by Touch ID')),
  has: async userId => isYes(await invokeShell('CHECK_HAS_TOUCH_ID_KEY', userId, false)),
  async save(userId, secret) {
    const answer = await invokeShell('ENABLE_TOUCH_ID', { secret, userid: userId }, true);
    if (!isYes(answer)) throw new Error(translate('biometrics_failed'));
  },
  remove: async userId => void (await invokeShell('DISABLE_TOUCH_ID', { userid: userId }, true)),
  confirm: async (userId, message) =>
    (await Promise.race([invokeShell('CONFIRM_WITH_TOUCH_ID', { message, userid: userId }, true), promptClosed()])) ||
    undefined,
};
