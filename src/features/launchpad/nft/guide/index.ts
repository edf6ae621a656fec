import type { PageModule } from '@/navigation';

/** How to buy NFTs of creative projects, from the first step on. */
export { ArtuvoLiveSupportsPage as default } from './ArtuvoLiveSupportsPage';
export const words: PageModule['words'] = ['launchpadPages', 'navigationMenu'];
