import { useHasNextStepBar } from '@/ui/shared/PageWithNextStep';
import { shouldUseFooterAbsolute } from '../model';
import type { TradeWithRole } from '../records';

/** Whether this person's commands stand at the lower edge of the screen; else they are a part of the page. */
export function useHasCommandFooter(one: TradeWithRole | undefined) {
  const hasBar = useHasNextStepBar();
  if (!one || !hasBar) return false;
  const hasCommands = !(one.trade.status === 'disputed' && one.use_fiat_deposit);
  return hasCommands && shouldUseFooterAbsolute(one.role, one.trade.status);
}
