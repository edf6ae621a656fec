import { action } from '@/core/store/action';
import type { OfferType } from '../offers/records';
import type { MyPaymentMethod, OfferFormValues, SavedOffer } from './records';

const edit = (name: string) => `vantorix/OfferEdit/${name}`;
const create = (name: string) => `vantorix/CreateOffer/${name}`;

export type SaveResult = { type: 'success'; data: SavedOffer } | { type: 'error'; message: string };

/** Opens an own offer in the editor; without `offerId` a new one, at the market's price. */
export const loadOfferForEdit = action<{ offerId?: number | string; offerType?: OfferType }>(
  edit('LOAD_OFFER_FOR_EDIT'),
);
/** With `offer` null and `loaded` false the editor is empty again. */
export const loadOfferForEditSuccess = action<{ offer: OfferFormValues | null; loaded?: boolean }>(
  edit('LOAD_OFFER_FOR_EDIT_SUCCESS'),
);
export const loadOfferForEditError = action<{ error: Error }>(edit('LOAD_OFFER_FOR_EDIT_ERROR'));
export const unloadOfferForEdit = action(edit('UNLOAD_OFFER_FOR_EDIT'));

/** Saves an own offer. Without `offerId` it is a new one: it waits until its owner has signed in and confirmed. */
export const saveOffer = action<{
  offerId?: number | string;
  offer: OfferFormValues;
  callback?: (result: SaveResult) => void;
}>(edit('SAVE_OFFER'));
export const editOffer = action(edit('EDIT_OFFER'));
export const saveOfferSuccess = action(edit('SAVE_OFFER_SUCCESS'));
export const saveOfferError = action<{ error: Error }>(edit('SAVE_OFFER_ERROR'));

/** The user's own price: while there is one, the market's is not put into the offer. */
export const updateWantedPrice = action<string>(edit('UPDATE_WANTED_PRICE'));
export const loadDefaultOfferPrice = action<{ offerType?: OfferType; formOffer?: OfferFormValues }>(
  edit('LOAD_DEFAULT_OFFER_PRICE'),
);
export const updateDefaultOfferPrice = action(edit('UPDATE_DEFAULT_OFFER_PRICE'));

/** Saves from the form with three steps. */
export const createOfferV2 = action<{ offer: OfferFormValues; offerId?: number | string }>(create('CREATE_OFFER_V2'));
export const createOfferV2Success = action(create('CREATE_OFFER_V2_SUCCESS'));
/** Asks for what the market pays, in this country and everywhere. */
export const fetchOfferAdsRates = action<string | undefined>(create('FETCH_OFFER_ADS_RATES'));

/** These types end in the creators' own names, as no others do. */
const paymentMethodActions = <Request, Success = void>(name: string) => {
  const type = (end: string) => `vantorix/offers/PaymentMethod/${name}__${end}`;
  return {
    request: action<Request>(type('request')),
    requestSuccess: action<Success>(type('requestSuccess')),
    requestError: action<{ message: string }>(type('requestError')),
  };
};

export const getMyPaymentMethods = paymentMethodActions<void, MyPaymentMethod[]>('FETCH_MY_PAYMENT_METHODS_DATA');
// What these three changed comes with the next list.
export const createMyPaymentMethod = paymentMethodActions<Omit<MyPaymentMethod, 'id'>>('CREATE_PAYMENT_METHOD');
export const updateMyPaymentMethod = paymentMethodActions<MyPaymentMethod>('UPDATE_PAYMENT_METHOD');
export const deleteMyPaymentMethod = paymentMethodActions<MyPaymentMethod>('DELETE_PAYMENT_METHOD');
