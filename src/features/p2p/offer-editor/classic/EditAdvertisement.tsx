import { LoadFailed } from '@/ui/shared/states/LoadFailed';
import { Skeleton } from '@/ui/shared/states/Skeleton';
import { useOfferToEdit } from '../useOfferToEdit';
import { AdvertisementForm } from './AdvertisementForm';

/** Changes an offer of the user's own on one page. */
export function EditAdvertisement() {
  const { id, offer, error, load } = useOfferToEdit();
  if (offer) return <AdvertisementForm key={id} offer={offer} />;
  if (error) return <LoadFailed message={error} onReload={load} />;
  return <Skeleton rows={6} rowHeight={72} />;
}
