/*
 * Says that coins can't be sent for now and shows in a lozenge when that ends, in the reader's
 * local time.
 */
import dayjs from 'dayjs';
import { translate, withSpace } from '@/i18n';
import { Lozenge } from '@/ui/classic/Lozenge';
import { AccountAlert } from './AccountAlert';

interface Props {
  /** Unix seconds. */
  enableScheduledAtTimeStamp: number;
  /**
   * A dayjs pattern such as YYYY/MM/DD HH:mm, in which MM is the month and mm the minutes.
   */
  dateTimeFormat: string;
}

export const AccountCoinTransferTemporarilyDisabledAlert = ({ enableScheduledAtTimeStamp, dateTimeFormat }: Props) => (
  <AccountAlert variant="info" testID="alert-account-coin-transfer-temporarily_disabled">
    {withSpace(translate('account_coin_transfer_temporarily_disabled'))}
    <Lozenge variant="success" size="md">
      {dayjs.unix(enableScheduledAtTimeStamp).format(dateTimeFormat)}
    </Lozenge>
  </AccountAlert>
);
