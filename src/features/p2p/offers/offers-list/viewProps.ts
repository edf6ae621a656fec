import type { AnyColor } from '@/ui/base/palette';
import type { OfferScope, OffersAnswer, OffersFilters, OffersRequest, OfferType, OwnOffer } from '../records';

/** How a list is drawn; the container hands all of it on. */
interface Display {
  mode?: string;
  /** No buttons to trade. */
  readonly?: boolean;
  hidePagination?: boolean;
  /** Of a list that shares its page with others: the name of its page number in the address. */
  pageKey?: string;
  hideOfferHeader?: boolean;
  showInBestOffer?: boolean;
  isV2Point1?: boolean;
  /** Own offers beside other lists: there is no room for columns. */
  isNarrow?: boolean;
  offerHeaderColor?: AnyColor;
}

export interface OffersListProps extends Display {
  filters: OffersFilters & Pick<OffersRequest, 'paymentMethods' | 'giftCardType'>;
  offerScope?: OfferScope;
  /** Offers that are here already are shown again without asking. Own offers are always asked for. */
  useCachedOffers?: boolean;
}

/** What every list view gets. */
export interface OffersListViewProps extends OffersListProps {
  offerScope: OfferScope;
  offerType: OfferType;
  coin?: string;
  username?: string;
  offline?: boolean;
  /** By id; absent until the first load. */
  lastOffersFetched?: Record<string, OwnOffer>;
  /** In the order in which they are shown. */
  offersIds: string[];
  loading: boolean;
  error?: string;
  meta?: OffersAnswer['meta'];
  paymentMethods: string[];
  giftCardType: string[];
  /** Loads the list; `extra` is another page, or a filter that changed. */
  onLoad(extra?: Partial<OffersRequest>): void;
}
