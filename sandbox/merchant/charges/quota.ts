import type { PaymentRefusal } from '@/features/merchant/payment/records';
import { said } from '../../core/languages';
import type { SandboxUser } from '../../core/users';

/** From which level on somebody may pay how much at once, in USDT. Who verifies more gets to each of them. */
const LIMITS = [
  { level: 0, most: 200 },
  { level: 2, most: 1000 },
  { level: 3, most: 5000 },
];

/** Why somebody may not pay so much, in USDT, with what would help. */
export function refusalFor(amount: number, { record }: SandboxUser, isFromWallet: boolean): PaymentRefusal | undefined {
  const own = record.level ?? 0;
  // As for all that leaves a wallet. Else gifts for newcomers would come to a shop that has made up its customers.
  if (isFromWallet && own < 1)
    return {
      message: said(
        'Verify your phone number to pay from your wallet.',
        'Hãy xác minh số điện thoại để thanh toán từ ví.',
      ),
      required_level: 1,
    };
  const enough = LIMITS.find(({ most }) => amount <= most);
  if (!enough) {
    const most = LIMITS.at(-1)?.most;
    return {
      message: said(`You can pay up to ${most} USDT at once.`, `Mỗi lần bạn có thể trả tối đa ${most} USDT.`),
      payment_quota_usdt: String(most),
    };
  }
  if (own < enough.level)
    return {
      message: said('Verify your identity to pay this amount.', 'Hãy xác minh danh tính để trả số tiền này.'),
      required_level: enough.level,
    };
}
