import type { PageModule } from '@/navigation';
import { luckyTradeFeature } from '../lucky-trade';
import { loadCampaign } from './actions';
import { sellInMayFeature } from './feature';

export { CashbackCampaign as default } from './CashbackCampaign';
export const features = [sellInMayFeature, luckyTradeFeature];
export const words: PageModule['words'] = ['campaigns'];
export const refresh: PageModule['refresh'] = (_, refreshingScreen) => loadCampaign.request({ refreshingScreen });
