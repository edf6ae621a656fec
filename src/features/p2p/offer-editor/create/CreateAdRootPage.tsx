import { later } from '@/ui/shared/later';
import { Skeleton } from '@/ui/shared/states/Skeleton';
import { useHasSteps } from '../useHasSteps';
import { useWantedOffer } from '../useWantedOffer';

const waiting = <Skeleton rows={6} rowHeight={72} />;
const CreateAdvertisement = later(
  async () => (await import('../classic/CreateAdvertisement')).CreateAdvertisement,
  waiting,
);
const NewAd = later(async () => (await import('../stepper')).NewAd, waiting);

/** Writes a new offer, in three steps or on one page. */
export const CreateAdRootPage = () => (useHasSteps(useWantedOffer().coin) ? <NewAd /> : <CreateAdvertisement />);
