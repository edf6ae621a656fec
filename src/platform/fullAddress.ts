import { settings } from './settings';

/** An address of our own site stands without its host; outside the app it needs one. */
export const fullAddress = (address: string) => (address.startsWith('/') ? settings.API_URL + address : address);
