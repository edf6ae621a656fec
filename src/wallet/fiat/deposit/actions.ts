import { action } from '@/core/store/action';
import type { FiatDeposit, FiatDepositForm } from './records';

const type = (name: string) => `vantorix/FiatWallet/Deposit/${name}`;

/** Orders a deposit. Only then does the user learn where the money has to go. */
export const generateFiatDeposit = action<{
  formData: FiatDepositForm;
  /** Given the id of the new deposit. */
  callback?: (id: number) => void;
}>(type('GENERATE_FIAT_DEPOSIT'));
export const generateSuccess = action<{ fiatDeposit: FiatDeposit }>(type('GENERATE_SUCCESS'));
/** The server took the order or refused it. */
export const endGeneratingFiatDeposit = action(type('END_GENERATING_FIAT_DEPOSIT'));

/** Keeps a deposit as the server sent it; one that is absent changes nothing. */
export const storeFiatDeposit = action<{ fiatDeposit?: FiatDeposit | null }>(type('STORE_FIAT_DEPOSIT'));
