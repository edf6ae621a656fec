import type { SandboxFeature } from '../core/sandbox';
import { chatPartners } from './chat/partners';
import { chatRequests } from './chat/requests';
import { courseRequests } from './courses/requests';
import { credits } from './credits';
import { network } from './network';
import { networkInvitations } from './networkInvitations';
import { sharings } from './sharings';

/** The network of distributors, and what they learn. */
export const distributors: SandboxFeature[] = [
  courseRequests,
  credits,
  sharings,
  network,
  networkInvitations,
  chatRequests,
  chatPartners,
];
