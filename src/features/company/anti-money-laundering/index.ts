import type { PageModule } from '@/navigation';

/** How stolen and illegal money is kept out. */
export { AmlPolicyView as default } from './AmlPolicyView';
export const words: PageModule['words'] = ['policies'];
