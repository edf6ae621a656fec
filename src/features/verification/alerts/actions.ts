import { action } from '@/core/store/action';

const type = (name: string) => `vantorix/account/settings/close-my-account/${name}`;

/** Told when the answer is there, whatever it says: until then a button shows that it works. */
type OnEnd = () => void;

/** Carries what the form of the settings page asks: why somebody leaves. */
export const closeAccountRequest = action(
  type('CLOSE_ACCOUNT_REQUEST'),
  (answers: Record<string, unknown>, _?: OnEnd) => answers,
  (_, onEnd?: OnEnd) => ({ onEnd }),
);
export const closeAccountRequestSuccess = action(type('CLOSE_ACCOUNT_REQUEST_SUCCESS'));
/** They stay after all. The type ends in a blank. */
export const cancelCloseAccountRequest = action(
  type('CANCEL_CLOSE_ACCOUNT_REQUEST '),
  (_?: OnEnd) => undefined,
  (onEnd?: OnEnd) => ({ onEnd }),
);
export const showConfirm = action(type('SHOW_CONFIRM'));
export const hideConfirm = action(type('HIDE_CONFIRM'));
