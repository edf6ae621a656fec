import type { TextKey } from '@/i18n/words';

/** An article about the projects, on the site of whoever published it. */
export interface ArtuvoNews {
  /** The publisher's logo. */
  source: { src: string; width: number; height: number };
  title: TextKey;
  description: TextKey[];
  href: string;
  /** A square picture. */
  image: string;
}
