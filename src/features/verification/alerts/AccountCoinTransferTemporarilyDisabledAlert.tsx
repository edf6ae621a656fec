import dayjs from 'dayjs';
import { translate } from '@/i18n';
import { Lozenge } from '@/ui/classic/Lozenge';
import { AccountAlert } from './AccountAlert';

interface Props {
  /** Unix seconds. */
  enableScheduledAtTimeStamp: number;
  dateTimeFormat: string;
}

export const AccountCoinTransferTemporarilyDisabledAlert = ({ enableScheduledAtTimeStamp, dateTimeFormat }: Props) => (
  <AccountAlert variant="info" testID="alert-account-coin-transfer-temporarily_disabled">
    {`${translate('account_coin_transfer_temporarily_disabled')}\u00a0`}
    <Lozenge variant="success" size="md">
      {dayjs.unix(enableScheduledAtTimeStamp).format(dateTimeFormat)}
    </Lozenge>
  </AccountAlert>
);
