import type { Sandbox } from '../core/sandbox';
import type { SandboxUser } from '../core/users';

/** Coins that were sent to a phone number reach its owner once the number is proven. */
export function payCoinGift({ ledger }: Sandbox, { id, record }: SandboxUser) {
  const gift = record.pending_coin_gift;
  if (!gift) return;
  record.pending_coin_gift = undefined;
  ledger.deposit(id, gift.coin_currency, gift.coin_amount, {
    type: 'deposit',
    description: `${gift.sender_username} → ${gift.receiver_phone_number}`,
  });
}
