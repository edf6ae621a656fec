import type { Feature } from '@/core/store';
import { offerEditFeature } from './editing';
import { localBankFeature } from './local-bank';
import { p2pBankingFeature } from './p2p-banking';
import { offerStandingFeature } from './standing';

/** What writing an offer needs, in every form. */
export const editorFeatures: Feature[] = [offerEditFeature, localBankFeature, p2pBankingFeature, offerStandingFeature];
