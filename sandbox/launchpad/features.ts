import type { SandboxFeature } from '../core/sandbox';
import { nftMarket } from './nftMarket/requests';
import { projects } from './projects';

/** The chain's own coin, and creative projects that sell NFTs. */
export const launchpad: SandboxFeature[] = [projects, nftMarket];
