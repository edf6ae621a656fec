/** What Bitcoin costs in a country's money, for whoever asked a search engine that. */
import type { PageModule } from '@/navigation';
import { converterSublandingFeature } from './feature';

export { ConverterSublanding as default } from './ConverterSublanding';

export const features = [converterSublandingFeature];
export const words: PageModule['words'] = ['company'];
