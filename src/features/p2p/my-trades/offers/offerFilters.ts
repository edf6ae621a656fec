/*
 * Offers the choices for the two filters above the user's offers, and applies the one by state to
 * the loaded record.
 */
import { translate } from '@/i18n/translate';
import type { OwnOffer } from '../../offers/records';

/** By which side one's offers are looked at … */
export const offerTypes = () =>
  [
    { value: 'all', label: translate('all_coin_list') },
    { value: 'buy', label: translate('buy') },
    { value: 'sell', label: translate('sell') },
  ] as const;
export type OfferTypeFilter = ReturnType<typeof offerTypes>[number]['value'];

/** … and by whether others can see them. */
export const offerStatuses = () =>
  [
    { value: 'all', label: translate('all_coin_list') },
    { value: 'active', label: translate('active') },
    { value: 'paused', label: translate('inactive') },
  ] as const;
export type OfferStatusFilter = ReturnType<typeof offerStatuses>[number]['value'];

type Offers = Record<string, OwnOffer>;

/**
 * An offer without `disabled` counts as on: 'active' keeps it (false === false), 'paused' drops it
 * (false === true). Undefined offers stay undefined, so "not loaded" differs from "none".
 */
export const getOffersByStatus = (offers: Offers | undefined, status: OfferStatusFilter) =>
  offers &&
  Object.values(offers).filter(({ disabled = false }) => status === 'all' || disabled === (status === 'paused'));

/**
 * An empty record gives true as well, so the caller has to rule that out first.
 */
export const areAllOffersDisabled = (offers?: Offers) =>
  offers !== undefined && Object.values(offers).every(({ disabled }) => disabled);
