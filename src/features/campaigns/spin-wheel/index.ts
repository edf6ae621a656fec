/** The lucky wheel that several campaigns share: its page, and the pieces that a campaign's own page shows. */
import type { PageModule } from '@/navigation';
import { isNativeApp } from '@/platform/target';
import { spinWheelFeature } from './feature';
import { WheelPage } from './page/WheelPage';
import { WheelScreen } from './page/WheelScreen';

export default isNativeApp ? WheelScreen : WheelPage;
export const features: PageModule['features'] = [spinWheelFeature];
export const words: PageModule['words'] = ['campaigns', 'verification'];
export const scrolls = true;

export { spinWheelFeature } from './feature';
export { NoPermissionPopup } from './NoPermissionPopup';
export { WheelOverPage } from './page/WheelOverPage';
export { ReturnGiftPopup } from './ReturnGiftPopup';
export { useLuckyWheel } from './useLuckyWheel';
export { WheelOfSpinner } from './WheelOfSpinner';
