import type { PageModule } from '@/navigation';

/** The newer page about the company: what it is, what it stands for, and how it earns its money. */
export { AboutUsView as default } from './AboutUsView';
export const words: PageModule['words'] = ['company'];
