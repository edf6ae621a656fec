/*
 * Puts into one short text what sets a network apart from the others: the least deposit when
 * depositing, the fee when withdrawing.
 */
import { getCoinWithdrawalFeeFromLayer, getCoinWithdrawalFeeWithAmountPercentage } from '@/core/accounts';
import { formatCoinAmount } from '@/core/amounts';
import { inPercent, translate } from '@/i18n';
import { getCoinMinDepositFromLayer } from './getCoinMinDepositFromLayer';

interface Use {
  coinCurrency: string;
  operation: 'deposit' | 'withdrawal';
}

/** By what the networks of a coin differ: the least that one can deposit, or what sending costs. */
export function networkTerms(network: string, { coinCurrency: coin, operation }: Use) {
  const amountText = (amount: number) =>
    formatCoinAmount(amount, coin, { unitFormat: 'unit', stripInsignificantZeros: true });
  if (operation === 'deposit') {
    const min = getCoinMinDepositFromLayer(coin, network);
    // A missing minimum is `NaN`, and `NaN > 0` is false, so such a network gets an empty text,
    // not "NaN".
    return min > 0 ? translate('network_min_deposit', { min: amountText(min) }) : '';
  }
  // `null` means that no percentage applies, and the fixed fee is shown as an amount of the coin.
  const percentage = getCoinWithdrawalFeeWithAmountPercentage(coin, 100, network);
  const fee = getCoinWithdrawalFeeFromLayer(coin, network);
  return translate('network_fee', { fee: percentage === null ? amountText(fee) : inPercent(percentage) });
}
