import { createContext, useContext } from 'react';
import type { Amount, ExchangeReference } from '@/core/market/records';
import type { OfferPriceCalculator } from '../../../offers/offer-price';
import type { OfferType } from '../../../offers/records';
import type { OfferFormValues } from '../../records';
import type { OfferErrors } from '../../rules';
import type { CreateAdsValues } from './records';
import type { Step } from './steps';

export interface CreateEditOffer extends CreateAdsValues {
  mode: 'create' | 'edit';
  /** Of the offer that is changed. */
  offerId?: number;
  /** The offer as it stands in the form. */
  offer: OfferFormValues;
  countryCode: string;
  referenceExchange?: ExchangeReference;
  offerPriceCalculator: OfferPriceCalculator;
  errors: OfferErrors;
  /** Whether all is right in a step. */
  validInputs: Record<Step, boolean>;

  currentStep: Step;
  /** How often its owner wanted to go on past a fault. */
  failures: number;
  isPreviewed: boolean;
  closePreview(): void;
  onGoNextStep(): void;
  onGoPreviousStep(): void;

  updateKey<Key extends keyof CreateAdsValues>(key: Key, value: CreateAdsValues[Key]): void;
  setOfferType(type: OfferType): void;
  /** Another coin has other amounts and prices. */
  setAssetValue(coin: string): void;
  /** Other money has other prices, banks and services. */
  setWithFiatValue(currency: string): void;
  setPriceType(type: CreateAdsValues['priceType']): void;
  setUnitPrice(price: string): void;
  setMargin(margin: Amount): void;
  setQuantity(quantity: string): void;
  setOrderLimitMin(amount: string): void;
  setOrderLimitMax(amount: string): void;
  setTerms(terms: string): void;
  setAutoReplyMessage(message: string): void;
  setSelectedOfferTag(tags: string[]): void;
  removeOfferTag(tag: string): void;
}

/** The offer that is being written in three steps, for all that is shown of it. */
export const CreateEditOfferContext = createContext<CreateEditOffer | undefined>(undefined);

export function useCreateEditOffer() {
  const context = useContext(CreateEditOfferContext);
  if (!context) throw new Error('This belongs into the three steps of an offer');
  return context;
}
