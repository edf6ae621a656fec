import { TransactionHistory } from './transactions';

/** The histories of one wallet. */
export const WalletHistory = ({ currency }: { currency: string }) => (
  <TransactionHistory key={currency} coinCurrency={currency} />
);
