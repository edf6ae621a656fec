import type { TextKey } from '@/i18n/words';
import type { LozengeVariant } from '@/ui/base/props';
import type { CoinGift, CoinWithdrawal } from '../records';

export type SentCoin = CoinWithdrawal | CoinGift;

interface Standing {
  text: TextKey;
  variant: LozengeVariant;
  /** Where the coins are, or what happens next. */
  note?: TextKey;
}

export function isCoinGift(sent: SentCoin): sent is CoinGift;
export function isCoinGift(kind: Pick<SentCoin, 'withdrawal_type'>): boolean;
export function isCoinGift({ withdrawal_type: type }: Pick<SentCoin, 'withdrawal_type'>) {
  return type === 'lucky_money' || type === 'donate_to_phone_number';
}

const both: Record<string, Standing> = {
  unconfirmed: { text: 'status_unconfirmed', variant: 'warning-light', note: 'sent_coin_unconfirmed_note' },
  cancelled: { text: 'status_cancelled', variant: 'cancel-light', note: 'sent_coin_back_note' },
};
const withdrawals: Record<string, Standing> = {
  ...both,
  pending: { text: 'sent_coin_signing', variant: 'info-light', note: 'sent_coin_signing_note' },
  processing: { text: 'sent_coin_on_its_way', variant: 'info-light', note: 'sent_coin_on_its_way_note' },
  approved: { text: 'sent_coin_arrived', variant: 'success-light' },
  error: { text: 'status_failed', variant: 'danger-light', note: 'sent_coin_back_note' },
};
const gifts: Record<string, Standing> = {
  ...both,
  pending: { text: 'sent_gift_waits', variant: 'info-light', note: 'sent_gift_waits_note' },
  received: { text: 'sent_gift_claimed', variant: 'success-light' },
  expired: { text: 'sent_gift_unclaimed', variant: 'cancel-light', note: 'sent_coin_back_note' },
};

/** How coins that were sent stand. What the exchange calls by a new name is unknown, never guessed. */
export function standingOf(sent: Pick<SentCoin, 'withdrawal_type' | 'status'>): Standing {
  const known = isCoinGift(sent) ? gifts : withdrawals;
  return (Object.hasOwn(known, sent.status) && known[sent.status]) || { text: 'status_unknown', variant: 'gray-light' };
}

/** They never arrived: everything is in its sender's wallet again. */
export const cameBack = (sent: SentCoin) => standingOf(sent).note === 'sent_coin_back_note';

/** As long as no network and no receiver has them. */
export const isCancellable = ({ status }: Pick<SentCoin, 'status'>) => status === 'unconfirmed' || status === 'pending';
