import type { Amount } from '@/core/amounts';
import { exactly } from '@/core/amounts/decimals';
import { useAmmExchangeRates } from '@/core/market';
import { cashbackOf } from './cashback';
import type { UserVoucher } from './records';

interface Paid {
  sourceCoin: string;
  sourceAmount: Amount;
}

/** What a voucher gives back for a swap, in USDT, as the pools value now what is paid. */
export function useCashback(voucher: UserVoucher | null, { sourceCoin, sourceAmount }: Paid) {
  const paidIn = useAmmExchangeRates(sourceCoin);
  const usdt = useAmmExchangeRates('usdt');
  if (!voucher || !Number(usdt)) return 0;
  const worth = exactly(sourceAmount)
    ?.times(paidIn ?? 0)
    .div(usdt ?? 1);
  return cashbackOf(voucher, worth?.toFixed());
}
