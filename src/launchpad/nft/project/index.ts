import { accountsFeature } from '@/core/accounts/feature';
import type { PageModule } from '@/navigation';
import { loadProject } from '../actions';
import { artuvoProjectFeature } from '../feature';

/** One creative project: its story, its NFTs and who trades them. */
export { ArtuvoProjectPage as default } from './ArtuvoProjectPage';
export const features: PageModule['features'] = [accountsFeature, artuvoProjectFeature];
export const words: PageModule['words'] = ['artuvo', 'nft', 'nftProjects'];
export const refresh: PageModule['refresh'] = (_, refreshingScreen) => loadProject({ refreshingScreen });
