import { settings } from './settings';
import { decodeDomains } from './settingsRecord';

/** The API domains that the page itself names. A browser's storage proves nothing: any script may have written there. */
export const pageDomains: string[] | undefined = decodeDomains(settings.BUILT_IN_API_DOMAINS);
