import { useServerEnv } from '@/core/env';

interface ReferralTotals {
  referrers: number;
  referees: number;
  btc_rewards_given: number;
}

/** What all invitations have brought together; nothing where the exchange doesn't say. */
export function useReferralTotals(): ReferralTotals | null {
  const text = useServerEnv('referral_total_summary_json', '');
  try {
    const totals = JSON.parse(text);
    return typeof totals === 'object' && Object.keys(totals ?? {}).length > 0 ? totals : null;
  } catch {
    return null;
  }
}
