/*
 * Keeps at most one banner for each product. A request or an answer changes the entry of its own
 * product and copies the others as they are.
 */
import { defineSlice, type RootState } from '@/core/store';
import { fetchProductBanner } from './actions';
import type { Product, ProductBannerRecord } from './records';

/** Several pages stay drawn at the same time: each product keeps its own. */
export const productBanner = defineSlice({
  key: 'productBanner',
  initial: { bannerInfo: {} as Partial<Record<Product, ProductBannerRecord>> },
  on: on => {
    // Cleared at once, so that a banner which is over does not stay when the server has none any
    // more.
    on(fetchProductBanner.request, ({ bannerInfo }, { type }) => ({
      bannerInfo: { ...bannerInfo, [type]: undefined },
    }));
    on(fetchProductBanner.requestSuccess, ({ bannerInfo }, { type, data }) => ({
      bannerInfo: { ...bannerInfo, [type]: data },
    }));
  },
});

export const selectProductBanner = (state: RootState, type: Product) => productBanner.select(state).bannerInfo[type];
