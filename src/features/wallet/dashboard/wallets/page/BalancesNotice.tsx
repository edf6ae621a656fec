/*
 * Wraps the wallet content and sets a notice above it according to the state of the balances. In
 * the 'failed' state the children are not rendered at all, so whatever state they hold is lost and
 * starts anew after a reload.
 */
import type { ReactNode } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { selectBalancesLoadedAt, selectBalancesState } from '@/core/accounts';
import { formatDateTime } from '@/core/dates';
import { translate } from '@/i18n';
import { Card, VerticalLayout } from '@/ui/classic';
import { LoadFailed } from '@/ui/shared';
import { reloadBalances } from '../actions';
import { WarningComponent } from '../display/WarningComponent';

/** Says what the figures below are worth when they are not those of now; without any figure it takes their place. */
export function BalancesNotice({ children }: { children: ReactNode }) {
  const dispatch = useDispatch();
  const state = useSelector(selectBalancesState);
  const loadedAt = useSelector(selectBalancesLoadedAt);
  const reload = () => void dispatch(reloadBalances());
  if (state === 'failed')
    return (
      <Card>
        <LoadFailed message={translate('wallet_not_loaded')} onReload={reload} />
      </Card>
    );
  // Ends as a text or as false, and false draws nothing. The time is divided by 1000 before it is
  // formatted, so a loadedAt of 1700000000000 goes in as 1700000000.
  const notice =
    (state === 'partial' && translate('wallet_partly_loaded')) ||
    (state === 'old' && translate('wallet_not_current', { time: formatDateTime(loadedAt / 1000) }));
  return (
    <VerticalLayout itemSpacing="lg">
      {notice && <WarningComponent error={notice} onReload={reload} />}
      {children}
    </VerticalLayout>
  );
}
