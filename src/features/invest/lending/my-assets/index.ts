/** What the user has in the lending pool, and owes it. */
import type { PageModule } from '@/navigation';
import { lendingAssetListFeature } from '../feature';
import { fetchMyAssetList } from './actions';
import { myAssetListFeature } from './feature';

export { MyAssetsContainer as default } from './MyAssetsContainer';

/**
 * The page reads the reserves beside the position, so it needs both features.
 */
export const features: PageModule['features'] = [lendingAssetListFeature, myAssetListFeature];
export const words: PageModule['words'] = ['invest', 'wallet', 'navigationPhone'];
/**
 * Leaves isQuiet unset, so a failure here also raises a flash message.
 */
export const refresh: PageModule['refresh'] = (_, refreshingScreen) => fetchMyAssetList({ refreshingScreen });
