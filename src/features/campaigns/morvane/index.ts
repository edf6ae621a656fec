import type { PageModule } from '@/navigation';

export { MorvanePage as default } from './MorvanePage';
export const words: PageModule['words'] = ['campaigns', 'home'];
