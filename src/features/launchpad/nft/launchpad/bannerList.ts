import type { RouteAction } from '@/navigation';

export interface ArtuvoBanner {
  /** Its number. */
  index: 1 | 2 | 3;
  /** Tells it from the others. */
  src: string;
  /** The page of what it advertises. */
  to: RouteAction;
}

const banner = (index: ArtuvoBanner['index'], to: RouteAction) => ({
  index,
  src: `artuvo-launchpad-banner-${index}`,
  to,
});

export const banners: ArtuvoBanner[] = [
  banner(1, { type: 'root.artuvo.project', payload: { id: '2' } }),
  banner(2, { type: 'root.artuvo.project', payload: { id: '3' } }),
  banner(3, { type: 'root.artuvo.liveSupports' }),
];
