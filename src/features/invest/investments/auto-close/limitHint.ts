import { displayCurrency, formatCoinAmount } from '@/core/amounts';
import { translate } from '@/i18n';
import { coinPrice } from '../outlook/coinPrice';
import type { ClosingPoint } from '../outlook/outlookOf';
import type { InvestmentRecord } from '../records';

/** What a limit in percent means: at which price it closes, and with how much. */
export const limitHint = ({ base_coin }: InvestmentRecord, { price, payout }: ClosingPoint) =>
  translate('investment_limit_hint', {
    coin: displayCurrency(base_coin),
    price: coinPrice({ base_coin }, price),
    amount: formatCoinAmount(payout, 'usdt', { unitFormat: 'unit' }),
  });
