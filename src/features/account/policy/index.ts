/** The rules of the exchange: five documents, and the agreement that a login can wait for. */
import type { PageModule } from '@/navigation';
import { policyFeature } from './feature';

export { Policy as default } from './Policy';

export const features = [policyFeature];
export const words: PageModule['words'] = ['account', 'policies'];
