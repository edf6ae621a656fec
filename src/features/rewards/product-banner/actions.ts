import { action } from '@/core/store/action';
import type { Product, ProductBannerRecord } from './records';

const FETCH = 'vantorix/vantorixProductBanner/FETCH_PRODUCT_BANNER';

/** Asks which banner a product has in this country at present. */
export const fetchProductBanner = {
  request: action<{ type: Product }>(`${FETCH}__REQUEST`),
  requestSuccess: action<{ type: Product; data: ProductBannerRecord }>(`${FETCH}__REQUEST_SUCCESS`),
};
