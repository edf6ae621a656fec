/** The pool itself: its figures, its coins and their rates. */
import { backgroundImagesFeature } from '@/features/company/background-images';
import type { PageModule } from '@/navigation';
import { loadLendingReserves } from '../actions';
import { lendingAssetListFeature } from '../feature';
import { myAssetListFeature } from '../my-assets/feature';

export { LendingView as default } from './LendingView';

/**
 * The position's feature is here because LendingView shows the loan card, and that of the images
 * because the banner draws a background.
 */
export const features: PageModule['features'] = [lendingAssetListFeature, myAssetListFeature, backgroundImagesFeature];
export const words: PageModule['words'] = ['invest', 'wallet', 'navigationPhone'];
/**
 * Asks for the reserves; the user's position is loaded by useLivePosition.
 */
export const refresh: PageModule['refresh'] = (_, refreshingScreen) => loadLendingReserves({ refreshingScreen });
