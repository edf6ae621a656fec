import { isAccountDetail } from '@/core/payment-accounts/accountProblem';
import { refuse } from '../core/refuse';

/** Of one field, in characters. */
const LONGEST = 500;
const isReadable = (value: unknown) => typeof value !== 'object' && String(value).length <= LONGEST;

/** Money is sent to what stands here, and does not come back. */
export function checkAccount(details: Record<string, string | undefined>, country: string) {
  for (const [field, value] of Object.entries(details))
    if (value && !(isReadable(value) && isAccountDetail(field, value, country)))
      refuse(
        "This account can't be right. Check how you want to be paid.",
        'Thông tin nhận tiền có vẻ chưa đúng. Hãy kiểm tra lại.',
      );
}
