import { useSelector } from 'react-redux';
import { useCoinAccount } from '@/core/accounts';
import { type Amount, divide, multiply, toLowerCase } from '@/core/amounts';
import { exactly } from '@/core/amounts/decimals';
import { useServerEnv } from '@/core/env';
import { useAmmExchangeRates } from '@/core/market';
import { cashbackOf } from '@/features/rewards/vouchers';
import type { OfferType } from '../records';
import { vantorixExpress } from '../slice';
import { useChosenCoin } from './useChosenCoin';
import { type Quote, useQuote } from './useQuote';

export interface Trade {
  offerType: OfferType;
  coin: string;
  /** The country's money. */
  fiat: string;
  sourceCoin: string;
  destinationCoin: string;
  /** Of what is given, as it was typed. */
  amount: string;
  /** What it brings now, with all fees; nothing without a price. */
  quote?: Quote;
  /** The market is still on its way: nobody knows yet whether there is a price. */
  isQuoteComing: boolean;
  /** Of what is given; nothing while it isn't known. */
  balance?: Amount;
  /** What the wallet lacks; 0 when it holds enough. */
  missing: Amount;
  /** Of what is given, in USDT; nothing while the market isn't known. */
  worth?: number;
  /** What the chosen voucher gives back, in USDT. */
  cashback: number;
}

/** Puts together what the user chose, what the market says to it and what their wallet holds. */
export function useTrade(): Trade {
  const { offerType, amount, selectedVoucher } = useSelector(vantorixExpress.select);
  const coin = useChosenCoin();
  const fiat = toLowerCase(useServerEnv('current_currency', ''));
  const [sourceCoin, destinationCoin] = offerType === 'buy' ? [fiat, coin] : [coin, fiat];

  const { quote, isComing } = useQuote({ sourceCoin, destinationCoin, sourceAmount: amount });
  const balance = useCoinAccount(sourceCoin)?.available_balance;
  const [sourceRate, usdtRate] = [useAmmExchangeRates(sourceCoin), useAmmExchangeRates('usdt')];
  const worth = sourceRate && Number(usdtRate) ? divide(multiply(amount || 0, sourceRate), usdtRate ?? 1) : undefined;
  const rest = balance === undefined ? undefined : exactly(amount || 0)?.minus(balance);
  return {
    ...{ offerType, coin, fiat, sourceCoin, destinationCoin, amount, quote, balance, worth },
    isQuoteComing: isComing,
    missing: rest?.gt(0) ? rest.toFixed() : 0,
    cashback: selectedVoucher ? cashbackOf(selectedVoucher, worth) : 0,
  };
}
