import { translate } from '@/i18n';
import { useBalance } from '../../coin-input';
import { AmountDialog } from './AmountDialog';
import type { FormDialogProps } from './useMoney';

/** At most what is free in the wallet. Until that is known, the servers decide. */
export const DepositFormDialog = (props: FormDialogProps) => (
  <AmountDialog
    {...props}
    title={translate('fund_put_in')}
    maximum={useBalance(props.fund.coin_currency)}
    maximumLabel={translate('available')}
  />
);
