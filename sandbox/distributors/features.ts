import type { SandboxFeature } from '../core/sandbox';
import { courseRequests } from './courses/requests';
import { credits } from './credits';

/** The network of distributors, and what they learn. */
export const distributors: SandboxFeature[] = [courseRequests, credits];
