import { OwnOfferItem } from '@/features/p2p/offers/own-offer';
import type { OwnOffer } from '@/features/p2p/offers/records';

/** One of the agent's offers. It is worked on as every own offer is. */
export const FiatAgencyOfferRow = ({ offer }: { offer: OwnOffer }) => <OwnOfferItem offer={offer} />;
