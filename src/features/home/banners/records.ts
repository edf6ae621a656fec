/** The places of a banner record, in the order in which they are shown. */
export const ORDINALS = ['first', 'second', 'third', 'fourth'] as const;

type Ordinal = (typeof ORDINALS)[number];

export type BannerTarget = 'all' | 'ios' | 'android';

/** Up to four pictures that the operator shows in a country. A place without a picture is empty. */
export type BannerRecord = { id: number } & Record<
  `${Ordinal}_subtitle` | `${Ordinal}_link` | `${Ordinal}_image_url`,
  string
> &
  Record<`${Ordinal}_os_type`, BannerTarget>;

/** One picture of the record. */
export interface BannerSlot {
  id: string;
  /** May hold markup. */
  title: string;
  /** Empty when the picture leads nowhere. */
  link: string;
  imageUrl: string;
  osType: BannerTarget;
}

/** The one headline of the front page. */
export interface MainBannerRecord {
  id: number;
  title: string;
  subtitle: string;
  button_text: string;
  link: string;
  image_url: string;
  /** For narrow windows. */
  mobile_image_url: string;
}
