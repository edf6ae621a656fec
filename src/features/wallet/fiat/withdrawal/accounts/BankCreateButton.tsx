/*
 * A full-width button below the accounts; it only reports the press, and the parent decides what
 * opens.
 */
import { translate } from '@/i18n';
import { Button } from '@/ui/kit/Button';
import { Icon } from '@/ui/kit/Icon';

export const BankCreateButton = ({ onClick }: { onClick(): void }) => (
  <Button
    fullWidth
    type="light"
    size="large"
    testID="fiat-withdrawal-account-new-item"
    left={<Icon name="add" size={24} color="success" />}
    title={translate('fiat_withdrawal_add_new_account')}
    onPress={onClick}
  />
);
