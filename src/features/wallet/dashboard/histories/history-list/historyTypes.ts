/** The histories of a wallet, in the order of their tabs. Addresses name them by their keys. */
export const HISTORY_TYPES = { deposit: 'DEPOSIT', withdrawal: 'WITHDRAWAL', transaction: 'TRANSACTION' } as const;
export const {
  deposit: HISTORY_TYPE_DEPOSIT,
  withdrawal: HISTORY_TYPE_WITHDRAWAL,
  transaction: HISTORY_TYPE_TRANSACTION,
} = HISTORY_TYPES;

export type HistoryKey = keyof typeof HISTORY_TYPES;
export type HistoryTypes = Partial<Record<string, string>>;

/** The history that an address opens. Without a wish it is the one that has everything. */
export const openedHistory = (key = ''): HistoryKey =>
  Object.hasOwn(HISTORY_TYPES, key) ? (key as HistoryKey) : 'transaction';
