/*
 * Both hooks ask for two things at once: the user's own flag from the store and the general switch
 * for viewing missions.
 */
import { useSelector } from 'react-redux';
import { selectUserMissionOfferCreateEnabled, selectUserMissionOfferEditEnabled } from '@/core/session';
import { canViewMissionOffers } from '@/navigation/menus';

/** Not everybody may offer missions, and not everywhere. */
export const useCanCreateMissionOffer = () => {
  // Boolean makes a plain false of a flag that isn't set.
  const isAllowed = useSelector(selectUserMissionOfferCreateEnabled);
  return Boolean(isAllowed && canViewMissionOffers);
};
/**
 * Editing has a flag of its own.
 */
export const useCanEditMissionOffer = () => {
  const isAllowed = useSelector(selectUserMissionOfferEditEnabled);
  return Boolean(isAllowed && canViewMissionOffers);
};
