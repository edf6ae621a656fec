import type { Feature } from '@/core/store';
import { marketFeatures } from './marketFeatures';
import { offerDetailsFeature } from './offer-details';

/** What every page with offers brings: the phone app has it from the start. */
export const offersFeatures: Feature[] = [...marketFeatures, offerDetailsFeature];
