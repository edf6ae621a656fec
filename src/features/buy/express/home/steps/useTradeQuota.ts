import type { Amount } from '@/core/amounts';
import { useServerEnv } from '@/core/env';
import { useCurrentUser } from '@/core/session';

/** How much one may buy and sell, in US dollars. */
interface TradeQuota {
  daily: Amount;
  monthly: Amount;
}

/** The quota that comes with documents that stand so; the user's own when absent. Without one there is no limit. */
export function useTradeQuota(docStatus?: string): TradeQuota | undefined {
  const own = useCurrentUser()?.doc_status;
  return useServerEnv<Record<string, TradeQuota>>('express_trade_quotas', {})[docStatus ?? own ?? 'empty'];
}
