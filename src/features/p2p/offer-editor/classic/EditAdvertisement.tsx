import { Skeleton } from '@/ui/shared/states/Skeleton';
import { OfferNotThere } from '../OfferNotThere';
import { useOfferToEdit } from '../useOfferToEdit';
import { AdvertisementForm } from './AdvertisementForm';

/** Changes an offer of the user's own on one page. */
export function EditAdvertisement() {
  const { id, offer, error } = useOfferToEdit();
  if (offer) return <AdvertisementForm key={id} offer={offer} />;
  if (error) return <OfferNotThere {...error} />;
  return <Skeleton rows={6} rowHeight={72} />;
}
