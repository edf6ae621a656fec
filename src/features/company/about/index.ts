import type { PageModule } from '@/navigation';

export { AboutSubnav } from './AboutSubnav';
/** Who runs the exchange, and whom to write to. */
export { AboutView as default } from './AboutView';
export const words: PageModule['words'] = ['company'];
