/*
 * Fills the page of a schedule that is not there yet, with a way back to the list. An error shows
 * its message and a way to reload; otherwise a placeholder stands.
 */
import { translate } from '@/i18n';
import { PageHead } from '@/navigation/location/PageHead';
import { ContainerCompact } from '@/ui/classic/ContainerCompact';
import { Card } from '@/ui/kit/Card';
import { LoadFailed } from '@/ui/shared/states/LoadFailed';
import { Skeleton } from '@/ui/shared/states/Skeleton';

interface Props {
  /**
   * Null as long as nothing has failed.
   */
  error: string | null;
  onReload(): void;
}

/** Stands where a schedule will be, or says why there is none. */
export function SchedulePlace({ error, onReload }: Props) {
  return (
    <ContainerCompact>
      <PageHead title={translate('recurring_buy')} back={{ type: 'root.recurringBuy' }} />
      {error ? (
        <Card>
          <LoadFailed message={error} onReload={onReload} />
        </Card>
      ) : (
        <Skeleton rows={4} />
      )}
    </ContainerCompact>
  );
}
