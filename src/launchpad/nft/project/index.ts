/*
 * Declares the project page as a module: its component, the features and words that go with it,
 * and how it is refreshed. The features reach beyond the project to accounts, NFT trading and
 * swaps.
 */
import { accountsFeature } from '@/core/accounts/feature';
import type { PageModule } from '@/navigation';
import { swapCreateFeature } from '@/swap/quote/create';
import { pollProject } from '../actions';
import { artuvoProjectFeature } from '../feature';
import { nftTradingFeature } from '../trading/feature';

/** One creative project: its story, its NFTs and who trades them. */
export { ArtuvoProjectPage as default } from './ArtuvoProjectPage';
export const features: PageModule['features'] = [
  accountsFeature,
  artuvoProjectFeature,
  nftTradingFeature,
  swapCreateFeature,
];
export const words: PageModule['words'] = ['artuvo', 'nft', 'nftProjects', 'statuses', 'swap', 'wallet'];
/**
 * A refresh is one more poll of the project, with `refreshingScreen` passed on; the first argument
 * is not needed.
 */
export const refresh: PageModule['refresh'] = (_, refreshingScreen) => pollProject({ refreshingScreen });
