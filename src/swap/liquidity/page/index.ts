/*
 * Tells the navigation what the pool page is made of and how it is refreshed.
 */
import { getState } from '@/core/store';
import type { PageModule } from '@/navigation';
import { loadAmmPools, poolListFeature, poolListSlice } from '../pool-list';

export { PoolPage as default } from './PoolPage';
export const features: PageModule['features'] = [poolListFeature];
export const words: PageModule['words'] = ['swap', 'phone'];
/**
 * What is wanted is spread after perPage, so a perPage in it wins over the 10.
 */
export const refresh: PageModule['refresh'] = (_, refreshingScreen) =>
  loadAmmPools({ perPage: 10, ...poolListSlice.select(getState()).wanted, refreshingScreen });
