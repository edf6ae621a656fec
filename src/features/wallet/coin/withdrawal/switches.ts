import { SERVER_ENV } from '@/core/env/globals';

/** Whether lucky money may be sent. */
export const luckyMoneyEnabled = () => SERVER_ENV.lucky_money_enabled === true;

/** Whether a coin can be turned into a voucher. */
export const showingPmVoucherTab = (coinCurrency: string) => !!SERVER_ENV.voucher_coins?.includes(coinCurrency);
