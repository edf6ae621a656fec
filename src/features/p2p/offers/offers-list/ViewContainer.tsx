import { useSelector } from 'react-redux';
import { selectUserP2pOfferListV2Point1Enabled } from '@/core/session';
import { OfferList } from './OfferList';
import { OfferListV2Point1 } from './OfferListV2Point1';
import type { OffersListViewProps } from './viewProps';

/** The list as its page wants it drawn, or else as the reader's generation of the market does. */
export function ViewContainer(props: OffersListViewProps) {
  const hasNewest = useSelector(selectUserP2pOfferListV2Point1Enabled);
  return (props.isV2Point1 ?? hasNewest) ? <OfferListV2Point1 {...props} /> : <OfferList {...props} />;
}
