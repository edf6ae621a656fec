import type { BannerRecord } from '../records';
import { slotsOf } from '../slots';
import { isRouterBanned_iOS } from './isRouterBanned_iOS';

/** The pictures that the phone app may show. */
export const filterBanner = (record: BannerRecord | null | undefined) =>
  slotsOf(record).filter(({ link }) => !isRouterBanned_iOS(link));
