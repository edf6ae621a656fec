/** The offer that somebody writes step by step: what they typed, what it makes, and what is wrong with it. */
export { type CreateEditOffer, CreateEditOfferContext, useCreateEditOffer } from './CreateEditOfferContext';
export { CreateEditOfferContextProvider } from './CreateEditOfferContextProvider';
export type { ChosenPayment, PaymentMethodGroup } from './records';
export { FIELDS_OF_STEP } from './steps';
export { useChangeUrlStateEffectV2 } from './useChangeUrlStateEffectV2';
