import type { Amount } from '@/core/amounts';
import { appAsyncStorage } from '@/platform/storage';

const FIAT_AGENCY_CAPITAL = 'fiat_agency_capital';

/** The money that the agent works with, as they last said it on this device; 0 before. */
export const getFiatAgencyCapital = async (): Promise<Amount> =>
  (await appAsyncStorage.getItem(FIAT_AGENCY_CAPITAL)) || 0;

export const setFiatAgencyCapital = (value: Amount) => appAsyncStorage.setItem(FIAT_AGENCY_CAPITAL, String(value));
