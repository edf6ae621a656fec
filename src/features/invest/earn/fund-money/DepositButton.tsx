/*
 * Offers a deposit into one fund and leads through its two dialogs, entering and confirming, as
 * useMoney decides.
 */
import { beforeValue, translate } from '@/i18n';
import { Button } from '@/ui/kit/Button';
import type { EarnFund } from '../records';
import { depositEarnFund } from './actions';
import { DepositConfirmDialog } from './DepositConfirmDialog';
import { DepositFormDialog } from './DepositFormDialog';
import { useMoney } from './useMoney';

export function DepositButton({ fund }: { fund: EarnFund }) {
  // At most one of form and confirmation is set, as both derive from one step; false renders
  // nothing.
  const { open, form, confirmation } = useMoney(fund, depositEarnFund);
  return (
    <>
      <Button
        title={translate('fund_put_in')}
        accessibilityLabel={`${beforeValue(translate('fund_put_in'))}${fund.name}`}
        onPress={open}
      />
      {form && <DepositFormDialog {...form} />}
      {confirmation && <DepositConfirmDialog {...confirmation} />}
    </>
  );
}
