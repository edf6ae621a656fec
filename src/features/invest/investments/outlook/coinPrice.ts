import { formatCoinRate } from '@/core/amounts';
import type { InvestmentRecord } from '../records';

/** "148.60 USDT"; a coin worth less than one has more decimals. */
export const coinPrice = ({ base_coin }: Pick<InvestmentRecord, 'base_coin'>, price: number) =>
  formatCoinRate({ sourceCoin: base_coin, destinationCoin: 'usdt', rate: price });
