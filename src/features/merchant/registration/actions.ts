/*
 * Defines the actions for sending a registration and for fetching the user's last one. A load is
 * answered with the request or with a message, while the two signals for submitting carry no data.
 */
import { action } from '@/core/store/action';
import type { MerchantRegistrationRequest, RegistrationForm } from './records';

/**
 * Gives the types one shared prefix, which keeps them apart from those of other features in the
 * store.
 */
const type = (name: string) => `vantorix/MerchantRegistrationRequest/${name}`;

export const createMerchantRegistrationRequest = action<RegistrationForm>(type('CREATE_MERCHANT_REGISTRATON_REQUEST'));
export const startSubmitting = action(type('START_SUBMITTING'));
export const doneSubmitting = action(type('DONE_SUBMITTING'));

/** Somebody opens the form, perhaps by a link, who may have been approved long ago. */
export const registrationFormOpened = action(type('REGISTRATION_FORM_OPENED'));

/** The user's last one. */
export const loadMerchantRegistrationRequest = action<{ refreshingScreen?: string } | undefined>(
  type('LOAD_MERCHANT_REGISTRATON_REQUEST'),
);
export const loadMerchantRegistrationRequestSuccess = action<{ data: MerchantRegistrationRequest }>(
  type('LOAD_MERCHANT_REGISTRATON_REQUEST_SUCCESS'),
);
export const loadMerchantRegistrationRequestError = action<{ message: string }>(
  type('LOAD_MERCHANT_REGISTRATON_REQUEST_ERROR'),
);
