import type { SandboxFeature } from '../core/sandbox';

/** The network of distributors, and what they learn. */
export const distributors: SandboxFeature[] = [];
