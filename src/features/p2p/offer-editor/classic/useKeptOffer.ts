import { useEffect, useRef } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { getState } from '@/core/store';
import { unloadOfferForEdit } from '../actions';
import { offerEditSlice } from '../editing';
import type { OfferFormValues } from '../records';

/**
 * The offer that this page edits. The phone keeps a page while another lies above it, which may edit another offer. Once
 * the page is closed nothing of its own stays: the next one must not begin with what was open here.
 */
export function useKeptOffer(isOwn: (offer: OfferFormValues) => boolean) {
  const dispatch = useDispatch();
  const { offer } = useSelector(offerEditSlice.select);
  const kept = useRef<OfferFormValues>(undefined);
  if (offer && isOwn(offer)) kept.current = offer;
  useEffect(
    () => () => {
      const open = offerEditSlice.select(getState()).offer;
      if (!open || open === kept.current) dispatch(unloadOfferForEdit());
    },
    [dispatch],
  );
  return kept.current;
}
