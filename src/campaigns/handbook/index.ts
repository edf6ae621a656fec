/** A handbook about coins, given to whoever leaves an email address and a phone number. Several campaigns offer it. */
import { later } from '@/ui/shared/later';

export { handbookFeature } from './feature';

/** Forms weigh more than the page around this one, which is read first. */
export const HandbookDownloadPanel = later(async () => (await import('./HandbookDownloadPanel')).HandbookDownloadPanel);
