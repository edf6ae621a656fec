import { isAccountDetail } from '@/core/payment-accounts/accountProblem';
import { refuse } from '../core/refuse';

/** Money is sent to what stands here, and does not come back. */
export function checkAccount(details: Record<string, string | undefined>, country: string) {
  for (const [field, value] of Object.entries(details))
    if (value && !isAccountDetail(field, value, country))
      refuse(
        "This account can't be right. Check how you want to be paid.",
        'Thông tin nhận tiền có vẻ chưa đúng. Hãy kiểm tra lại.',
      );
}
