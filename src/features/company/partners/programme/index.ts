import type { PageModule } from '@/navigation';
import { partnersFeature } from '../feature';

/** Where a user joins the partner programme. */
export { ActivatePartnerProgramContainer as default } from './ActivatePartnerProgramContainer';
export const features = [partnersFeature];
export const words: PageModule['words'] = ['company'];
