import { action } from '@/core/store/action';

const type = (name: string) => `vantorix/account/settings/deactivate-my-account/${name}`;

/** `onEnd` is told when the answer is there, whatever it says. */
export const deactivateAccountRequest = action(
  type('DEACTIVATE_ACCOUNT_REQUEST'),
  (values: { reason: string }, _onEnd?: () => void) => values,
  (_, onEnd?: () => void) => ({ onEnd }),
);
export const deactivateAccountRequestSuccess = action(type('DEACTIVATE_ACCOUNT_REQUEST_SUCCESS'));
