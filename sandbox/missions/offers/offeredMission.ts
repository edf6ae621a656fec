import type Big from 'big.js';
import type { Mission, MissionOfferApplication, MissionOfferFields, MissionStatus } from '@/features/missions/records';
import type { SandboxUser } from '../../core/users';

export interface OfferedMission {
  owner: SandboxUser;
  facts: MissionOfferFields & { id: number };
  applications: Application[];
  missions: TakenMission[];
  /** What of the owner's USDT waits for those who do it. */
  aside: Big;
}

export interface Application {
  offer: OfferedMission;
  applicant: SandboxUser;
  facts: MissionOfferApplication;
  /** When its owner last asked them to start, in ms since the epoch. */
  remindedAt?: number;
}

export interface TakenMission {
  offer: OfferedMission;
  tasker: SandboxUser;
  /** For the work, as it was agreed when they started. */
  hours: number;
  facts: Mission;
}

/** One can still start. */
export const isOpen = ({ expired_at }: MissionOfferFields, now: number) => Date.parse(expired_at) > now;

const AT_WORK: MissionStatus[] = ['in_progress', 'reviewing', 'changes_requested'];

export const isAtWork = ({ facts }: TakenMission) => AT_WORK.includes(facts.status);

/** Somebody who gave up or came too late leaves their place to the next one. */
export function placesOf({ missions }: OfferedMission) {
  const atWork = missions.filter(isAtWork).length;
  const completed = missions.filter(({ facts }) => facts.status === 'completed').length;
  return { atWork, completed, taken: atWork + completed };
}
