import type { Feature } from '@/core/store';
import { p2pBankingFeature } from '@/features/wallet/bank-accounts/linked-accounts';
import { localBankFeature } from '@/features/wallet/bank-accounts/local-bank';
import { savedAccountsFeature } from '../saved-accounts';
import { offerEditFeature } from './editing';
import { offerStandingFeature } from './standing';

/** What writing an offer needs, in every form. */
export const editorFeatures: Feature[] = [
  offerEditFeature,
  savedAccountsFeature,
  localBankFeature,
  p2pBankingFeature,
  offerStandingFeature,
];
