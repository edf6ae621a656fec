import { action } from '@/core/store/action';
import type { ContactMessage } from './records';

const type = (name: string) => `vantorix/partners/${name}`;

export const submitContact = action<ContactMessage>(type('SUBMIT_CONTACT'));
/** With the text that confirms it. */
export const submitContactSuccess = action<string>(type('SUBMIT_CONTACT_SUCCESS'));
/** What went wrong; nothing when it has been read. */
export const submitContactError = action<string | null>(type('SUBMIT_CONTACT_ERROR'));

export const activatePartner = action(type('ACTIVATE_PARTNER'));
export const activatePartnerSuccess = action(type('ACTIVATE_PARTNER_SUCCESS'));
export const activatePartnerError = action(type('ACTIVATE_PARTNER_ERROR'));
