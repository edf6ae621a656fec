import type { FormikProps } from 'formik';
import { usePrevious, useUpdate } from '@/core/hooks';
import type { Sending } from './sendingOf';
import type { WithdrawalValues } from './values';

/** Whoever sends all that there is still does when another network or way makes the fee another one, or the exchange does. */
export function useStaysAll({ values, setFieldValue }: FormikProps<WithdrawalValues>, sending: Sending) {
  const { availableWithdrawableBalance: most, selectedCoinLayer, withdrawalType, withdrawalFee } = sending;
  const mostBefore = usePrevious(most);
  useUpdate(() => {
    if (mostBefore && mostBefore !== '0' && values.coin_amount === mostBefore)
      void setFieldValue('coin_amount', most ?? '');
  }, [selectedCoinLayer, withdrawalType, withdrawalFee]);
}
