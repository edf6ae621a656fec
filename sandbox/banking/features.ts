import type { SandboxFeature } from '../core/sandbox';

/** Bank accounts that people let us use or watch. */
export const banking: SandboxFeature[] = [];
