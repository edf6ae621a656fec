import { useCurrentUser } from '@/core/session';
import { isRefusedForGood } from '@/features/verification/isRefusedForGood';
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
const OwnerCheck = later(async () => (await import('../OwnerCheck')).OwnerCheck, waiting);

/** Writes a new offer, in three steps or on one page. Whoever can never publish one hears it before they write. */
export function CreateAdRootPage() {
  const hasSteps = useHasSteps(useWantedOffer().coin);
  if (isRefusedForGood(useCurrentUser())) return <OwnerCheck missing="documents" />;
  return hasSteps ? <NewAd /> : <CreateAdvertisement />;
}
