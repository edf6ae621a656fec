export interface ArtuvoBanner {
  /** Its number. */
  index: 1 | 2 | 3;
  /** Tells it from the others. */
  src: string;
}

const numbers = [1, 2, 3] as const;

export const banners: ArtuvoBanner[] = numbers.map(index => ({ index, src: `artuvo-launchpad-banner-${index}` }));
