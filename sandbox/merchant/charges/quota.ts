import type { PaymentRefusal } from '@/features/merchant/payment/records';
import { said } from '../../core/languages';
import type { SandboxUser } from '../../core/users';

const UNVERIFIED = 200;
const MOST = 1000;

/** Why somebody may not pay so much, in USDT, with what would help. */
export function refusalFor(amount: number, { record }: SandboxUser): PaymentRefusal | undefined {
  if (amount > UNVERIFIED && (record.level ?? 0) < 2)
    return {
      message: said('Verify your identity to pay this amount.', 'Hãy xác minh danh tính để trả số tiền này.'),
      required_level: 2,
    };
  if (amount > MOST)
    return {
      message: said(`You can pay up to ${MOST} USDT at once.`, `Mỗi lần bạn có thể trả tối đa ${MOST} USDT.`),
      payment_quota_usdt: String(MOST),
    };
}
