import type { SandboxFeature } from '../../core/sandbox';
import { miningArticles } from './articles';
import { challenge } from './challenge';
import { friends } from './friends';
import { miners } from './inhabitants';
import { roomRequests } from './requests';

/** People who mine together. */
export const miningRooms: SandboxFeature[] = [roomRequests, friends, miners, challenge, miningArticles];
