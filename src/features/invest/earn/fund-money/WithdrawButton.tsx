/*
 * Offers a withdrawal from one fund and leads through its two dialogs. Opening it also has the
 * fund loaded anew, so the maximum in the form can still change while it is open.
 */
import { useDispatch } from 'react-redux';
import { beforeValue, translate } from '@/i18n';
import { Button } from '@/ui/kit/Button';
import type { EarnFund } from '../records';
import { earnHoldingChanged, withdrawEarnFund } from './actions';
import { useMoney } from './useMoney';
import { WithdrawConfirmDialog } from './WithdrawConfirmDialog';
import { WithdrawFormDialog } from './WithdrawFormDialog';

export function WithdrawButton({ fund }: { fund: EarnFund }) {
  const dispatch = useDispatch();
  const { open, form, confirmation } = useMoney(fund, withdrawEarnFund);
  const start = () => {
    open();
    // It has grown since the page was opened: whoever wants all of it gets that too.
    dispatch(earnHoldingChanged());
  };
  // A holding of "0.00" counts as 0 and disables the button. An undefined one becomes NaN, which
  // is not 0, so the button stays enabled.
  return (
    <>
      <Button
        type="light"
        title={translate('fund_take_out')}
        accessibilityLabel={`${beforeValue(translate('fund_take_out'))}${fund.name}`}
        disabled={Number(fund.current_user_asset_value) === 0}
        onPress={start}
      />
      {form && <WithdrawFormDialog {...form} />}
      {confirmation && <WithdrawConfirmDialog {...confirmation} />}
    </>
  );
}
