/*
 * Shows the one position that the route names, or a skeleton, a failure or the not-found page in
 * its place. usePosition turns the ref into the position, its error and the two actions. The
 * position goes on to the head and the facts, the actions only to the steps. The steps are built
 * once and then placed either in the bar or in the card.
 */
import { StyleSheet } from 'react-native';
import ContactSupport from '@/features/verification/contact-support';
import { translate } from '@/i18n';
import type { PageProps } from '@/navigation';
import { PageHead } from '@/navigation/location/PageHead';
import NotFoundPage from '@/navigation/pages/NotFoundPage';
import { ContainerCompact } from '@/ui/classic/ContainerCompact';
import { Card } from '@/ui/kit/Card';
import { PageWithNextStep, useHasNextStepBar } from '@/ui/shared/PageWithNextStep';
import { LoadFailed } from '@/ui/shared/states/LoadFailed';
import { Skeleton } from '@/ui/shared/states/Skeleton';
import { isRunning } from '../position';
import { PositionHead } from './PositionHead';
import { PositionSteps } from './PositionSteps';
import { RunningPositionBriefInfo } from './RunningPositionBriefInfo';
import { StoppedPositionBriefInfo } from './StoppedPositionBriefInfo';
import { usePosition } from './usePosition';

/** One position: how it stands, what it holds and has earned, and the ways to get that out. */
export function AmmPositionDetailsPage({ match: { params } }: PageProps) {
  const ref = String(params.ref ?? '');
  const { position, error, load, remove, harvest } = usePosition(ref);
  const hasBar = useHasNextStepBar();

  // Stands after the hooks, because React needs the same hooks in each render. A missing ref has
  // become an empty string above and ends here too.
  if (!ref) return <NotFoundPage />;
  // For any other status this is false or undefined, which React draws as nothing.
  const steps = position?.status === 'started' && <PositionSteps {...{ position, remove, harvest }} />;
  // Without a position this picks the stopped variant, but Info is drawn only once there is one.
  const Info = position && isRunning(position) ? RunningPositionBriefInfo : StoppedPositionBriefInfo;
  return (
    <PageWithNextStep nextStep={hasBar && steps}>
      <ContainerCompact testID="amm-position-details">
        <PageHead
          title={translate('position_details')}
          back={{ type: 'root.pool', payload: { mode: 'pool', poolGroup: 'amm-position-history' } }}
        />
        <Card style={styles.card}>
          {error && <LoadFailed message={error} onReload={load} isPart={!!position} />}
          {!position && !error && <Skeleton rows={6} rowHeight={48} />}
          {position && (
            <>
              <PositionHead position={position} />
              <Info position={position} />
            </>
          )}
          {!hasBar && steps}
        </Card>
        <ContactSupport />
      </ContainerCompact>
    </PageWithNextStep>
  );
}

const styles = StyleSheet.create({ card: { gap: 16 } });
