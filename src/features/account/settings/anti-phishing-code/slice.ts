import { defineSlice } from '@/core/store';
import {
  updateAntiPhishingCode,
  updateAntiPhishingCodeError,
  updateAntiPhishingCodeFailedWithWrongAuthy,
  updateAntiPhishingCodeSuccess,
} from './actions';

interface AntiPhishingCodeState {
  updatingAntiPhishingCode: boolean;
  /** The last change was made. */
  confirmed: boolean;
  /** Why the last request failed. */
  confirmError?: string;
  /** The code of the authenticator app that the server refused last. */
  wrongAuthyCode?: string;
}

const idle = { updatingAntiPhishingCode: false, confirmed: false, confirmError: undefined };

export const antiPhishingCode = defineSlice({
  key: 'antiPhishingCode',
  initial: idle as AntiPhishingCodeState,
  on: on => {
    on(updateAntiPhishingCode, state => ({ ...state, ...idle, updatingAntiPhishingCode: true }));
    on(updateAntiPhishingCodeSuccess, state => ({ ...state, ...idle, confirmed: true }));
    on(updateAntiPhishingCodeError, (state, { message }) => ({ ...state, ...idle, confirmError: message }));
    on(updateAntiPhishingCodeFailedWithWrongAuthy, (_, wrongAuthyCode) => ({ ...idle, wrongAuthyCode }));
  },
  resetAtLogout: true,
});
