import type { CurrencyType } from '../../wallets/records';

/** The histories of a wallet, in the order of their tabs. Addresses name them by their keys. */
export const HISTORY_TYPES = { deposit: 'DEPOSIT', withdrawal: 'WITHDRAWAL', transaction: 'TRANSACTION' } as const;
export const {
  deposit: HISTORY_TYPE_DEPOSIT,
  withdrawal: HISTORY_TYPE_WITHDRAWAL,
  transaction: HISTORY_TYPE_TRANSACTION,
} = HISTORY_TYPES;

export type HistoryKey = keyof typeof HISTORY_TYPES;
export type HistoryTypes = Partial<Record<string, string>>;

/** Those whose list exists. A history adds its key when it is done: from then on it has a tab. */
const built: Record<CurrencyType, HistoryKey[]> = {
  coin: ['deposit', 'withdrawal', 'transaction'],
  fiat: ['deposit', 'withdrawal', 'transaction'],
};

export const builtHistoryTypes = (type: CurrencyType): HistoryTypes =>
  Object.fromEntries(Object.entries(HISTORY_TYPES).filter(([key]) => built[type].includes(key as HistoryKey)));

/** The history that an address opens. Without a wish it is the one that has everything. */
export const openedHistory = (type: CurrencyType, key?: string): HistoryKey =>
  built[type].find(one => one === key) ?? 'transaction';
