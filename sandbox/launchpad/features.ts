import type { SandboxFeature } from '../core/sandbox';

/** The chain's own coin, and creative projects that sell NFTs. */
export const launchpad: SandboxFeature[] = [];
