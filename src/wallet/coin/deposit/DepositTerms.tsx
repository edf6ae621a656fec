/*
 * Shows the least deposit and the network's fee for a coin, both looked up by coin and optional
 * network and written in the coin's unit.
 */
import { type Amount, formatCoinAmount, getDepositFee } from '@/core/amounts';
import { translate } from '@/i18n';
import { VerticalLayout } from '@/ui/components/VerticalLayout';
import { VText } from '@/ui/kit/VText';
import { getCoinMinDepositFromLayer } from '@/wallet/coin/networks';

interface Props {
  coinCurrency: string;
  network?: string;
}

/** What makes a deposit smaller, or nothing at all. */
export function DepositTerms({ coinCurrency, network }: Props) {
  const amountText = (amount: Amount) =>
    formatCoinAmount(amount, coinCurrency, { unitFormat: 'unit', stripInsignificantZeros: true });
  // Compared with 0 in the output, because a bare `min &&` would hand React a 0 to draw.
  const min = getCoinMinDepositFromLayer(coinCurrency, network);
  // A fee of 0 is shown as the word for free, not as an amount.
  const fee = getDepositFee(coinCurrency, network);
  return (
    <VerticalLayout itemSpacing="xs">
      {min > 0 && translate('deposit_min', { min: amountText(min) })}
      <VText color="text500">{translate('network_fee', { fee: fee ? amountText(fee) : translate('fees_free') })}</VText>
    </VerticalLayout>
  );
}
