import type { RouteAction } from '@/navigation';

/** Where the calls to action of a landing lead. Each names the landing and the block that it stands in. */
export type LandingTargets = Record<'heroBanner' | 'uspSection' | 'swap' | 'buyBTC' | 'lastSection', RouteAction>;
