/*
 * Turns the banner record into numbered pictures for the carousel, or draws nothing when none is
 * left.
 */
import { useMemo } from 'react';
import type { BannerRecord } from '../records';
import { Banners } from './Banners';
import { filterBanner } from './filterBanner';

/** Numbers the pictures that are left. */
export function BannersSection({ bannerSetting }: { bannerSetting: BannerRecord | null }) {
  const banners = useMemo(() => {
    const slots = filterBanner(bannerSetting);
    // Counted after the filter: three pictures left give 1/3, 2/3, 3/3.
    return slots.map((slot, index) => ({ ...slot, position: `${index + 1}/${slots.length}` }));
  }, [bannerSetting]);
  return banners.length > 0 ? <Banners banners={banners} /> : null;
}
