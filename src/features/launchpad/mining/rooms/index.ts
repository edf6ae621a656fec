/** Mining rooms: people who mine together, and the challenge. Who shows them brings `roomsFeature`, and the words of mining and the wallet. */
export { calculateSharedImage } from './articles';
export { roomsFeature } from './feature';
export { GroupMiningSection } from './GroupMiningSection';
