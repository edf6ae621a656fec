/*
 * Offers to withdraw from a fund, in two steps. The button calls open, and useMoney then hands out
 * the props of the form or of the confirmation; each dialog is mounted only while its props are
 * there.
 */
import { translate } from '@/i18n';
import { Button } from '@/ui/kit/Button';
import type { EarnFund } from '../records';
import { withdrawEarnFund } from './actions';
import { useMoney } from './useMoney';
import { WithdrawConfirmDialog } from './WithdrawConfirmDialog';
import { WithdrawFormDialog } from './WithdrawFormDialog';

export function WithdrawButton({ fund }: { fund: EarnFund }) {
  // The action passed in is what makes this flow a withdrawal.
  const { open, form, confirmation } = useMoney(fund, withdrawEarnFund);
  return (
    <>
      <Button
        type="light"
        title={translate('withdraw')}
        accessibilityLabel={`${translate('withdraw')}: ${fund.name}`}
        onPress={open}
      />
      {form && <WithdrawFormDialog {...form} />}
      {confirmation && <WithdrawConfirmDialog {...confirmation} />}
    </>
  );
}
