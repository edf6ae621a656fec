/*
 * Prepares a coin withdrawal for the shared SentCoinItem row: it picks the title, and reduces the
 * status to the two flags that WithdrawalTime takes.
 */
import { translate } from '@/i18n';
import type { CoinWithdrawal } from '../../../coin/withdrawal/records';
import { WithdrawalTime } from '../history-list/WithdrawalTime';
import { SentCoinItem } from './SentCoinItem';
import { shortAddress } from './shortAddress';

/**
 * A status that is neither here nor "approved" sets both flags to false, so it counts as neither
 * under way nor arrived.
 */
const UNDER_WAY = ['pending', 'processing'];

interface Props {
  withdrawal: CoinWithdrawal;
  cancelCoinWithdrawal(): void;
  confirmCoinWithdrawal(): void;
}

export function CoinWithdrawalItem({ withdrawal, cancelCoinWithdrawal, confirmCoinWithdrawal }: Props) {
  const { coin_address: address, receiver_username: username, status } = withdrawal;
  // A username takes precedence over the shortened address. With neither, receiver stays empty and
  // the title falls back to the general one.
  const receiver = username ?? (address && shortAddress(address));
  return (
    <SentCoinItem
      sent={withdrawal}
      title={receiver ? translate('history_sent_to', { receiver }) : translate('transaction_coin_withdrawal_operation')}
      time={
        <WithdrawalTime
          withdrawal={withdrawal}
          isUnderWay={UNDER_WAY.includes(status)}
          hasArrived={status === 'approved'}
        />
      }
      onCancel={cancelCoinWithdrawal}
      onConfirm={confirmCoinWithdrawal}
    />
  );
}
