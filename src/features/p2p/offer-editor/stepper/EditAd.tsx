import { isFiatToken } from '@/core/amounts';
import { Loading } from '@/ui/classic/Loading';
import { EditAdvertisement } from '../classic/EditAdvertisement';
import { OfferNotThere } from '../OfferNotThere';
import { useOfferToEdit } from '../useOfferToEdit';
import { CreateAdsContainer } from './CreateAdsContainer';

/** Changes an offer of the user's own in three steps. */
export function EditAd() {
  const { id, offer, error } = useOfferToEdit();
  // Only the offer itself says what it is about. Tokens of money need one page alone.
  if (isFiatToken(offer?.coin_currency)) return <EditAdvertisement />;
  if (offer) return <CreateAdsContainer key={id} opened={offer} />;
  if (error) return <OfferNotThere {...error} />;
  return <Loading />;
}
