/** A code of the user's own that stands in every mail from the exchange. */
import type { PageModule } from '@/navigation';
import { watchAntiPhishingCode } from './routine';
import { antiPhishingCode } from './slice';

export { AntiPhishingCodePage as default } from './AntiPhishingCodePage';

export const features = [{ slices: [antiPhishingCode], routines: { watchAntiPhishingCode } }];
export const words: PageModule['words'] = ['account'];
