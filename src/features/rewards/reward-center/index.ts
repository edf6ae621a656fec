/** The reward centre: the user's vouchers, and what can be done with each. */
import { getState } from '@/core/store';
import type { PageModule } from '@/navigation';
import { selectCurrentTab } from '../vouchers';
import { loadRewardCenterItems } from '../vouchers/actions';
import { vouchersFeature } from '../vouchers/feature';
import { rewardCenterFeature } from './feature';
import { scopeOf } from './scopeOf';

export { RewardCenterContainer as default } from './RewardCenterContainer';
/**
 * Selectors used on this page read the vouchers' state, so that feature comes along with the
 * page's own.
 */
export const features: PageModule['features'] = [vouchersFeature, rewardCenterFeature];
export const words: PageModule['words'] = ['rewards', 'rewardsGifts'];
/**
 * Asks for the tab that is open at that moment: tab 1 loads the unavailable vouchers, any other
 * tab the available ones.
 */
export const refresh: PageModule['refresh'] = (_, refreshingScreen) =>
  loadRewardCenterItems({ scoped: scopeOf(selectCurrentTab(getState())), refreshingScreen });
