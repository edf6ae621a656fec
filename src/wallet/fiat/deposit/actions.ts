import { action } from '@/core/store/action';

const type = (name: string) => `vantorix/FiatWallet/Deposit/${name}`;

/** Keeps a deposit as the server sent it; one that is absent changes nothing. */
export const storeFiatDeposit = action<{ fiatDeposit?: { id: number; [field: string]: unknown } | null }>(
  type('STORE_FIAT_DEPOSIT'),
);
