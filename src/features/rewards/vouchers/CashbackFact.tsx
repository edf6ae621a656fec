import { formatCoinAmount } from '@/core/amounts';
import { translate } from '@/i18n';
import { VText } from '@/ui/kit/VText';
import { Fact } from '@/ui/shared/Facts';

/** What the chosen voucher brings in USDT, or why it brings nothing here. */
export const CashbackFact = ({ amount }: { amount: number }) => (
  <Fact testID="voucher-cashback" label={translate('qbs_voucher_cash_back')}>
    {amount > 0 ? (
      `~ ${formatCoinAmount(amount, 'usdt', { unitFormat: 'unit', stripInsignificantZeros: true })}`
    ) : (
      <VText type="l4" color="text600" align="right">
        {translate('qbs_voucher_does_not_enough_minimun_volume')}
      </VText>
    )}
  </Fact>
);
