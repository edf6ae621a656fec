/** The one headline that the operator sets for a country. */

export { mainBannerFeature } from './feature';
export { MainBannerContainer as default } from './MainBannerContainer';
export { watchMainBanner } from './routine';
export { mainBannerSlice } from './slice';
export { useMainBanner } from './useMainBanner';
