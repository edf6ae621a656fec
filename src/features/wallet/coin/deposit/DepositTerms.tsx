/*
 * Shows the minimum deposit notice and below it the network fee, both looked up by coin and
 * network.
 */
import { formatCoinAmount, getDepositFee } from '@/core/amounts';
import { translate } from '@/i18n';
import { VerticalLayout } from '@/ui/classic/VerticalLayout';
import { VText } from '@/ui/kit/VText';
import { minDepositNotice } from '../networks';

interface Props {
  coinCurrency: string;
  /**
   * Missing while no network is known; the lookups then get the coin alone.
   */
  network?: string;
}

/** What makes a deposit smaller, or nothing at all. */
export function DepositTerms({ coinCurrency, network }: Props) {
  const fee = getDepositFee(coinCurrency, network);
  // No fee gives the words for free instead of an amount.
  const feeText = fee
    ? formatCoinAmount(fee, coinCurrency, { unitFormat: 'unit', stripInsignificantZeros: true })
    : translate('fees_free');
  return (
    <VerticalLayout itemSpacing="xs">
      {minDepositNotice(coinCurrency, network)}
      <VText color="text500">{translate('network_fee', { fee: feeText })}</VText>
    </VerticalLayout>
  );
}
