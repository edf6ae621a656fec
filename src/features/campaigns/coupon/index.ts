/** The page of a coupon campaign: what its coupons bring, and the field for the code of one. */
import type { PageModule } from '@/navigation';
import { watchCoupon } from './routine';
import { coupon } from './slice';

export { CouponPageContainer as default } from './CouponPageContainer';
export const features: PageModule['features'] = [{ slices: [coupon], routines: { watchCoupon } }];
export const words: PageModule['words'] = ['campaigns'];
