/** What the two people of a mission write to each other, proofs and all. */
export { MissionMessages } from './MissionMessages';
