/*
 * The amount dialog for withdrawals, limited to the user's holding.
 */
import { translate } from '@/i18n';
import { AmountDialog } from './AmountDialog';
import type { FormDialogProps } from './useMoney';

/**
 * An absent holding counts as 0, not as no limit.
 */
export const WithdrawFormDialog = (props: FormDialogProps) => (
  <AmountDialog
    {...props}
    title={translate('fund_take_out')}
    maximum={props.fund.current_user_asset_value ?? 0}
    maximumLabel={translate('Maximum')}
  />
);
