import { defineSlice } from '@/core/store';
import {
  confirmChangeSetting,
  confirmChangeSettingDelayedDisableOngoing,
  confirmChangeSettingError,
  confirmChangeSettingFailedWithWrongAuthy,
  confirmChangeSettingSuccess,
} from './actions';

const initial = {
  confirming: false,
  /** The last change was made. */
  confirmed: false,
  /** Why the last request failed. */
  confirmError: null as string | null,
  /** The code that the server refused last. */
  wrongAuthyCode: null as string | null,
  /** A change that takes effect later is under way, and keeps all others out. */
  isSettingChangeForbidden: false,
};

/** How the last change stands: a new one begins with a clean slate. */
export const askOtpSettingChanges = defineSlice({
  key: 'askOtpSettingChanges',
  initial,
  on: on => {
    on(confirmChangeSetting, () => ({ ...initial, confirming: true }));
    on(confirmChangeSettingSuccess, () => ({ ...initial, confirmed: true }));
    on(confirmChangeSettingFailedWithWrongAuthy, (_, wrongAuthyCode) => ({ ...initial, wrongAuthyCode }));
    on(confirmChangeSettingDelayedDisableOngoing, () => ({ ...initial, isSettingChangeForbidden: true }));
    on(confirmChangeSettingError, (_, { message }) => ({ ...initial, confirmError: message }));
  },
  resetAtLogout: true,
});
