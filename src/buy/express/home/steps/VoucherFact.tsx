/*
 * Shows what the chosen voucher gives for the current trade. The voucher comes from the store, the
 * cashback from the trade context.
 */
import { useSelector } from 'react-redux';
import { translate } from '@/i18n';
import { VText } from '@/ui/kit/VText';
import { Fact } from '@/ui/shared/Facts';
import { inFull } from '../../amounts';
import { vantorixExpress } from '../../slice';
import { useExpressTrade } from '../VantorixExpressContext';

/** What the voucher brings, or why it brings nothing here. */
export function VoucherFact() {
  const { cashback } = useExpressTrade();
  const { selectedVoucher } = useSelector(vantorixExpress.select);
  // No voucher means no row at all; a voucher with a cashback of 0 keeps the row and shows the
  // note.
  if (!selectedVoucher) return null;
  return (
    <Fact testID="voucher-cashback" label={translate('qbs_voucher_cash_back')}>
      {cashback > 0 ? (
        `~ ${inFull(cashback, 'usdt')}`
      ) : (
        <VText type="l4" color="text600" align="right">
          {translate('qbs_voucher_does_not_enough_minimun_volume')}
        </VText>
      )}
    </Fact>
  );
}
