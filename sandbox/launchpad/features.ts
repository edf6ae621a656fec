import type { SandboxFeature } from '../core/sandbox';
import { downliners } from './mining/downliners';
import { soloMining } from './mining/soloMining';
import { nftMarket } from './nftMarket/requests';
import { projects } from './projects';
import { miningRooms } from './rooms';
import { artuvoDocs } from './sites/artuvoDocs';
import { films } from './sites/films';
import { newspapers } from './sites/newspapers';
import { videoHost } from './sites/videoHost';

/** The chain's own coin, and creative projects that sell NFTs. */
export const launchpad: SandboxFeature[] = [
  soloMining,
  downliners,
  ...miningRooms,
  projects,
  nftMarket,
  artuvoDocs,
  films,
  newspapers,
  videoHost,
];
