import { useContext } from 'react';
import { useUpdate } from '@/core/hooks';
import { useStateGo } from '@/core/location';
import { isNativeApp } from '@/platform/target';
import type { OfferType } from '../../../offers/records';
import { CreateEditOfferContext } from './CreateEditOfferContext';

interface Address {
  routeKey: string;
  /** The coin. */
  mode: string;
  type: OfferType;
  isEdit?: boolean;
}

/** The website's address says what the offer is about, so that a reload or a shared link shows the same. */
export function useChangeUrlStateEffectV2({ routeKey, mode, type, isEdit = false }: Address) {
  const stateGo = useStateGo();
  const setOfferType = useContext(CreateEditOfferContext)?.setOfferType;
  useUpdate(() => {
    if (isNativeApp) return;
    if (isEdit) setOfferType?.(type);
    // The way back leads out of the form, not through every choice that was made in it.
    else stateGo({ type: routeKey, payload: { mode, type, noScrollTop: true, redirect: true } });
  }, [routeKey, mode, type, isEdit]);
}
