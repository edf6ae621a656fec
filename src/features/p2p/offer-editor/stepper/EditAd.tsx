import { isFiatToken } from '@/core/amounts';
import { Loading } from '@/ui/classic/Loading';
import { LoadFailed } from '@/ui/shared/states/LoadFailed';
import { EditAdvertisement } from '../classic/EditAdvertisement';
import { useOfferToEdit } from '../useOfferToEdit';
import { CreateAdsContainer } from './CreateAdsContainer';

/** Changes an offer of the user's own in three steps. */
export function EditAd() {
  const { id, offer, error, load } = useOfferToEdit();
  // Only the offer itself says what it is about. Tokens of money need one page alone.
  if (isFiatToken(offer?.coin_currency)) return <EditAdvertisement />;
  if (offer) return <CreateAdsContainer key={id} opened={offer} />;
  if (error) return <LoadFailed message={error} onReload={load} />;
  return <Loading />;
}
