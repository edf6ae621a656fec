import { defineSlice, type RootState, reinitializeReducers } from '@/core/store';
import { offerToolbox } from '../offer-toolbox/offerToolbox';
import type { OfferRecord, OffersAnswer, OffersFilters, OffersRequest, OfferType, OwnOffer } from '../records';
import {
  loadOffers,
  loadOffersError,
  loadOffersSuccess,
  offersFrontLoaded,
  setFiatCountryCode,
  setGiftCardTypes,
  setPaymentMethods,
} from './actions';

/** The payment method that stands for every one. */
export const DEFAULT_ALL_PAYMENT_METHODS = 'all';

export interface OffersListState {
  /** By id, as text. */
  offers?: Record<string, OwnOffer>;
  /** In the order in which they are shown. */
  offersIds: string[];
  /** Which offers these are. */
  filters?: OffersFilters;
  meta?: OffersAnswer['meta'];
  /** Its first page, whichever one is shown: there stand the best offers. */
  front?: OfferRecord[];
  /** What is being asked for. The answer to an earlier question comes too late. */
  request?: OffersRequest;
  /** Why the last load failed. */
  error?: string;
}

type Lists = Record<OfferType, OffersListState>;

interface OffersMap {
  public: Lists;
  personal: Lists;
  my: Lists & { status?: string; offerType?: OfferType };
  paymentMethods: string[];
  /** None of them is every kind. */
  giftCardType: string[];
  fiatCountryCode?: string;
}

const nothing: OffersListState = { offersIds: [] };
const empty: Lists = { buy: nothing, sell: nothing };
const initial: OffersMap = {
  public: empty,
  personal: empty,
  my: empty,
  paymentMethods: [DEFAULT_ALL_PAYMENT_METHODS],
  giftCardType: [],
};

/** One trader's offers never stand under another one's name, nor one coin's under another. */
function isSameList(held: OffersFilters | undefined, wanted: OffersFilters) {
  const coinOf = (filters: OffersFilters) => filters.coin ?? filters.coinCurrency;
  return (
    !held ||
    (coinOf(held) === coinOf(wanted) && held.countryCode === wanted.countryCode && held.username === wanted.username)
  );
}

export const isFirstPage = ({ page = 1 }: OffersFilters) => Number(page) === 1;

function changeList(
  state: OffersMap,
  { offerScope, offerType }: OffersRequest,
  next: (list: OffersListState) => OffersListState,
): OffersMap {
  const lists = state[offerScope];
  return { ...state, [offerScope]: { ...lists, [offerType]: next(lists[offerType]) } };
}

export const offersMapSlice = defineSlice({
  key: 'offersMap',
  initial,
  on: on => {
    on(loadOffers, (state, request) =>
      changeList(state, request, list => ({
        ...(isSameList(list.filters, request) ? list : nothing),
        request,
        error: undefined,
      })),
    );
    on(loadOffersSuccess, (state, { request, offers, meta }) =>
      changeList(state, request, list =>
        list.request !== request
          ? list
          : {
              offers: Object.fromEntries(offers.map(offer => [offer.id, offer])),
              offersIds: offers.map(offer => String(offer.id)),
              filters: request,
              meta,
              front: isFirstPage(request) ? offers : list.front,
            },
      ),
    );
    on(offersFrontLoaded, (state, { request, offers }) =>
      changeList(state, request, list => (list.filters === request ? { ...list, front: offers } : list)),
    );
    on(loadOffersError, (state, { request, message }) =>
      changeList(state, request, list =>
        list.request === request ? { ...list, request: undefined, error: message } : list,
      ),
    );

    on(setPaymentMethods, (state, { paymentMethods, giftCardType = state.giftCardType }) => ({
      ...state,
      paymentMethods,
      giftCardType,
    }));
    on(setGiftCardTypes, (state, giftCardType) => ({ ...state, giftCardType }));
    on(setFiatCountryCode, (state, { fiatCountryCode }) => ({ ...state, fiatCountryCode }));
    on(reinitializeReducers, state => ({ ...state, my: empty }));

    offerToolbox(on);
  },
});

export const selectPaymentMethods = (state: RootState) => offersMapSlice.select(state).paymentMethods;
/** Nobody has said yet how they want to pay, neither here nor by an address. */
export const isFilterUntouched = (state: RootState) => selectPaymentMethods(state) === initial.paymentMethods;
export const selectGiftCardTypes = (state: RootState) => offersMapSlice.select(state).giftCardType;
export const selectFiatCountryCode = (state: RootState) => offersMapSlice.select(state).fiatCountryCode;
export const selectMyOffers = (state: RootState) => offersMapSlice.select(state).my;
export const selectMyOfferStatus = (state: RootState) => selectMyOffers(state).status;
export const selectMyOfferType = (state: RootState) => selectMyOffers(state).offerType;

type WhichList = Pick<OffersRequest, 'offerScope' | 'offerType'>;

/** One offer of a list that is shown. */
export const selectListedOffer = (state: RootState, { offerScope, offerType }: WhichList, id: string | number) =>
  offersMapSlice.select(state)[offerScope][offerType].offers?.[id];

/** By whose presence the market is filtered, as in `OffersFilters`. That holds for the next coin too. */
export function selectMarketOffline(state: RootState, offerType: OfferType) {
  const { request, filters } = offersMapSlice.select(state).public[offerType];
  return (request ?? filters)?.offline;
}

/** The list that these filters name; an empty one while another is held in its place. */
export function selectOffersList(state: RootState, wanted: OffersFilters & WhichList): OffersListState {
  const list = offersMapSlice.select(state)[wanted.offerScope][wanted.offerType];
  return isSameList(list.filters, wanted) ? list : nothing;
}
