/** For a day after a change of what protects an account, no money leaves it: its owner has time to notice. */
import type { ReactNode } from 'react';
import { formatDateTime } from '@/core/dates';
import { useCurrentUser } from '@/core/session';
import { translate } from '@/i18n';
import { useHasCome } from '@/ui/base/useHasCome';
import { AlertSection } from '@/ui/kit/AlertSection';

/** Stands in place of the button that would send money, and says from when it can. */
export function UnlessMoneyStopped({ children }: { children: ReactNode }) {
  const until = useCurrentUser()?.coin_transfers_stopped_until ?? 0;
  if (useHasCome(until * 1000)) return children;
  return (
    <AlertSection
      testID="money-stopped"
      hideCloseBtn
      content={translate('money_stopped', { time: formatDateTime(until) })}
    />
  );
}
