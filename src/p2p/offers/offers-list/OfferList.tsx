/*
 * Draws a list of offers: an optional title above rows that withLoading wraps. OfferList gives
 * Rows the loading props and the ids, and each row gets only its id and the list's settings.
 */
import { type LoadedList, withLoading } from '@/navigation';
import { VerticalLayout } from '@/ui/components/VerticalLayout';
import { OfferListItem } from './OfferListItem';
import { OffersListTitle } from './OffersListTitle';
import type { OffersListViewProps } from './viewProps';

type ListProps = OffersListViewProps & LoadedList;

/**
 * displayWhileLoading asks withLoading to keep the rows in view during a load.
 */
const Rows = withLoading({ displayWhileLoading: true })(({ offersIds, offerType, offerScope, readonly }: ListProps) => (
  <VerticalLayout itemSpacing="sm">
    {offersIds.map(offerId => (
      <OfferListItem
        key={offerId}
        offerId={offerId}
        offerType={offerType}
        offerScope={offerScope}
        readonly={readonly}
      />
    ))}
  </VerticalLayout>
));

/**
 * hidePagination works by withholding meta from Rows; the title never gets meta or either hide
 * flag.
 */
export const OfferList = ({ hideOfferHeader, hidePagination, meta, ...props }: OffersListViewProps) => (
  <VerticalLayout itemSpacing="md">
    {!hideOfferHeader && <OffersListTitle {...props} />}
    <Rows {...props} filters={{ ...props.filters }} meta={hidePagination ? undefined : meta} />
  </VerticalLayout>
);
