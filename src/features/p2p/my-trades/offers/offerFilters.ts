import { translate } from '@/i18n/translate';
import type { OwnOffer } from '../../offers/records';

/** By which side one's offers are looked at … */
export const offerTypes = () =>
  [
    { id: 'all', label: translate('all_coin_list') },
    { id: 'buy', label: translate('buy') },
    { id: 'sell', label: translate('sell') },
  ] as const;
export type OfferTypeFilter = ReturnType<typeof offerTypes>[number]['id'];

/** … and by whether others can see them. */
export const offerStatuses = () =>
  [
    { id: 'all', label: translate('all_coin_list') },
    { id: 'active', label: translate('active') },
    { id: 'paused', label: translate('inactive') },
  ] as const;
export type OfferStatusFilter = ReturnType<typeof offerStatuses>[number]['id'];

type Offers = Record<string, OwnOffer>;

export const getOffersByStatus = (offers: Offers | undefined, status: OfferStatusFilter) =>
  offers &&
  Object.values(offers).filter(({ disabled = false }) => status === 'all' || disabled === (status === 'paused'));

export const areAllOffersDisabled = (offers?: Offers) =>
  offers !== undefined && Object.values(offers).every(({ disabled }) => disabled);
