/*
 * Turns a withdrawal into the title and the time of a SentCoinItem and passes the two actions on.
 * The title names the receiver where one is known, and WithdrawalTime picks between a finished
 * duration, a running one and none, by status.
 */
import { translate } from '@/i18n';
import type { CoinWithdrawal } from '@/wallet/coin/withdrawal/records';
import { ElapsedTime } from '../history-list/ElapsedTime';
import { SentCoinItem } from './SentCoinItem';
import { shortAddress } from './shortAddress';

interface Props {
  withdrawal: CoinWithdrawal;
  cancelCoinWithdrawal(): void;
  confirmCoinWithdrawal(): void;
}

export function CoinWithdrawalItem({ withdrawal, cancelCoinWithdrawal, confirmCoinWithdrawal }: Props) {
  const { coin_address: address, receiver_username: username } = withdrawal;
  // A username goes before the address, which is shortened. With neither, the title falls back to
  // general words.
  const receiver = username ?? (address && shortAddress(address));
  return (
    <SentCoinItem
      sent={withdrawal}
      title={receiver ? translate('history_sent_to', { receiver }) : translate('transaction_coin_withdrawal_operation')}
      time={<WithdrawalTime withdrawal={withdrawal} />}
      onCancel={cancelCoinWithdrawal}
      onConfirm={confirmCoinWithdrawal}
    />
  );
}

const UNDER_WAY = ['pending', 'processing'];

/** How long it takes, or took. What waits for its sender or came back has no time that matters. */
function WithdrawalTime({ withdrawal }: { withdrawal: CoinWithdrawal }) {
  const { status, created_at_timestamp: start, processed_at_timestamp: end } = withdrawal;
  // The key makes React start a new ElapsedTime on approval instead of reusing the one that was
  // counting.
  if (status === 'approved') return end ? <ElapsedTime key={status} duration={end - start} isCompleted /> : null;
  if (!UNDER_WAY.includes(status)) return null;
  // In seconds, like the timestamps: at 160,400 ms with a start of 100 it gives 60. A device clock
  // that runs behind would give less than zero, hence the floor of 0.
  const soFar = Math.max(Math.round(Date.now() / 1000) - start, 0);
  return <ElapsedTime duration={soFar} isCompleted={false} />;
}
