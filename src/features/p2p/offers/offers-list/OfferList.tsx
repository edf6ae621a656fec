/*
 * Stacks the title, unless the caller hides it, above the rows, with 140 pixels held for a row and
 * 8 between two.
 */
import { VerticalLayout } from '@/ui/classic/VerticalLayout';
import { OfferListBody } from './OfferListBody';
import { OffersListTitle } from './OffersListTitle';
import type { OffersListViewProps } from './viewProps';

export const OfferList = (props: OffersListViewProps) => (
  <VerticalLayout itemSpacing="md">
    {!props.hideOfferHeader && <OffersListTitle {...props} />}
    <OfferListBody {...props} rowHeight={140} rowGap={8} />
  </VerticalLayout>
);
