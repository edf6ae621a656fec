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
const built: HistoryKey[] = ['transaction'];

export const builtHistoryTypes: HistoryTypes = Object.fromEntries(
  Object.entries(HISTORY_TYPES).filter(([key]) => built.includes(key as HistoryKey)),
);

/** The history that an address opens. */
export const openedHistory = (key?: string): HistoryKey =>
  built.find(one => one === key) ?? (built.includes('deposit') ? 'deposit' : 'transaction');
