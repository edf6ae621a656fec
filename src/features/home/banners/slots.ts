import { platformName } from '@/platform/target';
import { type BannerRecord, type BannerSlot, ORDINALS } from './records';

/** The pictures of a record that are meant for this device; the website shows all. */
export const slotsOf = (record: BannerRecord | null | undefined): BannerSlot[] =>
  !record
    ? []
    : ORDINALS.map(ordinal => ({
        id: `${record.id}-${ordinal}`,
        title: record[`${ordinal}_subtitle`],
        link: record[`${ordinal}_link`],
        imageUrl: record[`${ordinal}_image_url`],
        osType: record[`${ordinal}_os_type`],
      })).filter(
        ({ imageUrl, osType }) => imageUrl && (platformName === 'web' || ['all', platformName].includes(osType)),
      );

/** A caption without its markup. */
export const plainTitle = (title: string | null | undefined) => (title ?? '').replace(/<[^>]*>/g, '');
