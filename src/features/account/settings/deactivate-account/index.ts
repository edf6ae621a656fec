/** Locks the account at once, for who has lost their phone or sees a stranger in it. */
import type { PageModule } from '@/navigation';
import { watchDeactivateAccountRequest } from './routine';

export { DeactivateMyAccount as default } from './DeactivateMyAccount';

export const features = [{ routines: { deactivateAccountRequest: watchDeactivateAccountRequest } }];
export const words: PageModule['words'] = ['account'];
