import { OfferList } from './OfferList';
import type { OffersListViewProps } from './viewProps';

/** The list as the user's generation of the market draws it. */
export const ViewContainer = (props: OffersListViewProps) => <OfferList {...props} />;
