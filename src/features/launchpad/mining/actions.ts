import type { Amount } from '@/core/market/records';
import { action } from '@/core/store/action';

const type = (name: string) => `vantorix/mining-kovra/${name}`;

interface Mined {
  /** Unix seconds. */
  mineKovraAvailableAt?: number | null;
  kovraUserBalance?: Amount;
}

/** Asks how the network stands, and how the user's own mining does. */
export const analyseKovra = action(type('KOVRA_ANALYSIS'));
export const analyseKovraSuccess = action<
  Mined & {
    totalMined: Amount;
    totalUsers: number;
    soloMiningPowerHourly?: number;
    activeDownlines?: number;
    inactiveDownlines?: number;
    kycReferralsNeed?: number;
  }
>(type('ANALYSE_KOVRA_SUCCESS'));

export const requestMineKovra = action(type('REQUEST_MINE_KOVRA'));
/** The same with the code that the exchange has sent. */
export const requestMineKovraOtp = action<{ otp: string }>(type('REQUEST_MINE_KOVRA_OTP'));
export const requestMineKovraSuccess = action<Mined>(type('REQUEST_MINE_KOVRA_SUCCESS'));
/** Nothing was mined: a code is needed, with what was wrong with the last one, or it can't be now. */
export const mineKovraRefused = action<{ needsCode: boolean; codeError?: string }>(type('MINE_KOVRA_REFUSED'));

export const requestRemindFriendsToMineKovra = action(type('REQUEST_REMIND_FRIENDS_TO_MINE_KOVRA'));

export const requestExtensionPopup = action(type('REQUEST_EXTENSION_POPUP'));
export const requestExtensionPopupSuccess = action<{
  kovraMineButtonPopupUrl?: string;
  kovraMineButtonCtaUrl?: string;
  kovraMineButtonCtaLabel?: string;
}>(type('REQUEST_EXTENSION_POPUP_SUCCESS'));
