/*
 * Adds a cashback line to a confirmation when there is a voucher code, and nothing otherwise:
 * above 0 it shows the approximate amount in usdt, at 0 or with no amount given the note about the
 * minimum volume.
 */
import { formatCoinAmount } from '@/core/amounts';
import { translate } from '@/i18n';
import { VText } from '@/ui/kit/VText';
import { Fact } from '@/ui/shared/Facts';
import type { SwapConfirmProps } from './records';

type Props = Pick<SwapConfirmProps, 'voucherCode' | 'cashBackAmount'>;

/** What the voucher brings, or why it brings nothing here. */
export const VoucherCashback = ({ voucherCode, cashBackAmount = 0 }: Props) =>
  voucherCode ? (
    <Fact testID="voucher-cashback" label={translate('qbs_voucher_cash_back')}>
      {cashBackAmount > 0 ? (
        `~ ${formatCoinAmount(cashBackAmount, 'usdt', { unitFormat: 'unit', stripInsignificantZeros: true })}`
      ) : (
        <VText type="l4" color="text600" align="right">
          {translate('qbs_voucher_does_not_enough_minimun_volume')}
        </VText>
      )}
    </Fact>
  ) : null;
