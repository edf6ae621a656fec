import { type Amount, displayCurrency, formatCoinAmount } from '@/core/amounts';
import { translate } from '@/i18n';
import { Alert } from '@/ui/classic/Alert';

interface Props {
  coinAmount: Amount;
  coinCurrency: string;
}

/** What somebody gets back whose first trade is for this payment. */
export const PromoCashbackAmount = ({ coinAmount, coinCurrency }: Props) => (
  <Alert variant="info">
    {translate('first_time_trade_cashback_reward_promo', {
      formattedRewardAmount: `${formatCoinAmount(coinAmount, coinCurrency)} ${displayCurrency(coinCurrency)}`,
    })}
  </Alert>
);
