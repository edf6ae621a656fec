import { getStore } from '@/core/store';
import { later } from '@/ui/shared/later';

/** A banner beside a product. Its code comes after the page that it stands on. */
export const ProductBanner = later(async () => {
  const [view, { productBannerFeature }] = await Promise.all([import('./ProductBanner'), import('./feature')]);
  await getStore()?.addFeature(productBannerFeature);
  return view.ProductBanner;
}, null);
