import { action } from '@/core/store/action';

const type = (name: string) => `vantorix/wallet/accounts/${name}`;

/** Loads the accounts of the coins that are in use now. */
export const fetchCoinAccounts = action(type('FETCH_COIN_ACCOUNTS'));
/** Loads the account of the country's own money, where there is one. */
export const fetchFiatAccountIfApplicable = action(type('FETCH_FIAT_ACCOUNT_IF_APPLICABLE'));
