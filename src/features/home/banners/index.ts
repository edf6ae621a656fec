/** The pictures by which the operator tells people of campaigns and products. */
export { BannerContainer as default } from './BannerContainer';
export { BannersWithLoading as BannerNext } from './BannersWithLoading';
export { bannersFeature } from './feature';
export { MobileBanners } from './phone/MobileBanners';
export { watchBanners } from './routine';
export { bannersSlice } from './slice';
