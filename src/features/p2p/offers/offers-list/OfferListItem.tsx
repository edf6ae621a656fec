/*
 * Connects one row of a list to the store: it looks up the offer by id, works out whether the
 * reader owns it, and picks the row to draw. For an owner it also mounts the price dialog, which
 * the row opens through a setter passed down to it.
 */
import { memo, useState } from 'react';
import { useSelector } from 'react-redux';
import { useStateGo } from '@/core/location';
import { useCurrentUser } from '@/core/session';
import type { RootState } from '@/core/store';
import { later } from '@/ui/shared/later';
import { ChangePrice } from '../changePrice';
import type { OfferScope, OfferType } from '../records';
import { OfferItem } from './OfferItem';
import { selectListedOffer } from './slice';

const GCOfferItem = later(async () => (await import('../offer-row/GCOfferItem')).GCOfferItem, null);

export interface OfferListItemProps {
  offerId: string | number;
  offerType: OfferType;
  offerScope: OfferScope;
  /** The list is about offers that are paid with gift cards. */
  isForGC?: boolean;
  readonly?: boolean;
  showInBestOffer?: boolean;
  isLandingPage?: boolean;
  isNarrow?: boolean;
}

/** One offer of a list, with what its row needs to know of the reader. */
export const OfferListItem = memo(function OfferListItem(props: OfferListItemProps) {
  const offer = useSelector((state: RootState) => selectListedOffer(state, props, props.offerId));
  const user = useCurrentUser();
  // The check for a user comes first: for a guest and an offer not found, both names would be
  // undefined and so equal.
  const isOfferCreator = user !== undefined && user.username === offer?.username;
  const stateGo = useStateGo();
  // Held above the row and the dialog, because one opens it and the other closes it.
  const [showQuickEdit, setShowQuickEdit] = useState(false);
  // An id may have no offer in the store, for instance just after a deletion. The return stands
  // below the hooks, which must run in the same order each time.
  if (!offer) return null;
  if (props.isForGC) return <GCOfferItem offer={offer} />;
  return (
    <>
      <OfferItem
        {...props}
        offer={offer}
        isOfferCreator={isOfferCreator}
        blacklisted={user?.is_in_blacklist}
        stateGo={stateGo}
        setShowQuickEdit={setShowQuickEdit}
      />
      {isOfferCreator && (
        <ChangePrice offerId={offer.id} isOpened={showQuickEdit} closeModal={() => setShowQuickEdit(false)} />
      )}
    </>
  );
});
