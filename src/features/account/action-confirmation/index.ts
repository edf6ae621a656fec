/** The one door of all sensitive actions: they wait here until their user has confirmed them. */
import { biometricsFeature } from '@/core/biometrics/feature';
import { withdrawalCreateFeature } from '@/features/wallet/coin/withdrawal/feature';
import { fiatWithdrawalHistoryFeature } from '@/features/wallet/dashboard/histories/fiat-withdrawals/feature';
import type { PageModule } from '@/navigation';
import { apiKeysFeature } from '../settings/api-key/feature';
import { actionConfirmationFeature } from './feature';

export { ActionConfirmationPage as default } from './ActionConfirmationPage';

export const features = [
  biometricsFeature,
  actionConfirmationFeature,
  // The answer to a confirmation may hold what is told only once: its feature has to be there, whatever page came before.
  apiKeysFeature,
  // They take withdrawals back, of coins and of money.
  withdrawalCreateFeature,
  fiatWithdrawalHistoryFeature,
];
export const words: PageModule['words'] = ['account'];
export const scrolls = true;
