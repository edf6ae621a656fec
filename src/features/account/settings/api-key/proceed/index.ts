/** The way to the first API key, for who must still prove who they are. */
import type { PageModule } from '@/navigation';

export { ApiKeyProceedPage as default } from './ApiKeyProceedPage';

export const words: PageModule['words'] = ['account', 'verification'];
