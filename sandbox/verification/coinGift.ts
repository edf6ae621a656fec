import type { Sandbox } from '../core/sandbox';
import type { SandboxUser } from '../core/users';
import { phoneBook } from './phoneBook';

/** Coins that were sent to a phone number reach its owner once that number is proven. With another one they wait. */
export function payCoinGift(sandbox: Sandbox, user: SandboxUser) {
  const gift = user.record.pending_coin_gift;
  const number = phoneBook(sandbox).of(user);
  if (!gift || (number && number !== gift.receiver_phone_number.replace(/\s/g, ''))) return;
  user.record.pending_coin_gift = undefined;
  sandbox.ledger.deposit(user.id, gift.coin_currency, gift.coin_amount, {
    type: 'deposit',
    description: `${gift.sender_username} → ${gift.receiver_phone_number}`,
  });
}
