/*
 * Gives a coin gift its title and leaves the rest of the row, with the cancel and confirm
 * callbacks, to SentCoinItem.
 */
import { translate } from '@/i18n';
import type { CoinGift } from '../../../coin/withdrawal/records';
import { SentCoinItem } from './SentCoinItem';

interface Props {
  coin: CoinGift;
  onCancel(): void;
  onConfirm(): void;
}

export function CoinGiftItem({ coin, onCancel, onConfirm }: Props) {
  // The first that is not null or undefined wins, username before email before phone number; with
  // none, the title is the general one.
  const receiver = coin.receiver_username ?? coin.receiver_email ?? coin.receiver_phone_number;
  const title = receiver ? translate('history_sent_to', { receiver }) : translate('transaction_coin_gift_operation');
  return <SentCoinItem sent={coin} title={title} onCancel={onCancel} onConfirm={onConfirm} />;
}
