import { isWeb } from '@/platform/target';
import { useLgScreen } from '@/ui/kit/config/screens';
import { shouldUseFooterAbsolute } from '../model';
import type { TradeWithRole } from '../records';

/**
 * Where this person's commands stand: as long as the trade is open at the lower edge of a small screen, or beside the
 * trade in a wide window, always in sight; afterwards as a part of the page.
 */
export function useCommandPlace(one: TradeWithRole | undefined): 'footer' | 'beside' | 'page' {
  const isWide = useLgScreen() && isWeb;
  const hasCommands =
    one &&
    shouldUseFooterAbsolute(one.role, one.trade.status) &&
    !(one.trade.status === 'disputed' && one.use_fiat_deposit) &&
    !(one.role === 'seller' && one.trade.is_payment_stopped); // nobody is reminded to pay
  if (!hasCommands) return 'page';
  return isWide ? 'beside' : 'footer';
}
