import type { RouteAction } from '@/navigation';

export interface ArtuvoBanner {
  /** Its number. */
  index: 1 | 2 | 3;
  /** Tells it from the others. */
  src: string;
  /** Its scene without words. */
  scene: string;
  /** The page of what it advertises. */
  to: RouteAction;
}

const banner = (index: ArtuvoBanner['index'], scene: string, to: RouteAction) => ({
  index,
  src: `artuvo-launchpad-banner-${index}`,
  scene,
  to,
});

export const banners: ArtuvoBanner[] = [
  banner(1, '/artuvo-project-2-thumbnail.png', { type: 'root.artuvo.project', payload: { id: '2' } }),
  banner(2, '/artuvo-project-3-thumbnail.png', { type: 'root.artuvo.project', payload: { id: '3' } }),
  banner(3, '/artuvo-live-support-banner-mobile.png', { type: 'root.artuvo.liveSupports' }),
];
