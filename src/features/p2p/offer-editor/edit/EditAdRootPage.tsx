import { later } from '@/ui/shared/later';
import { Skeleton } from '@/ui/shared/states/Skeleton';
import { useHasSteps } from '../useHasSteps';

const waiting = <Skeleton rows={6} rowHeight={72} />;
const EditAdvertisement = later(async () => (await import('../classic/EditAdvertisement')).EditAdvertisement, waiting);
const EditAd = later(async () => (await import('../stepper')).EditAd, waiting);

/** Changes an own offer, in three steps or on one page. */
export const EditAdRootPage = () => (useHasSteps() ? <EditAd /> : <EditAdvertisement />);
