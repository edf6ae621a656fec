import { action } from '@/core/store/action';
import type { OfferFormValues } from '../records';

/** Publishes a new offer. */
export const createOffer = action<OfferFormValues>('vantorix/offers-create-proceed/CREATE_OFFER');
