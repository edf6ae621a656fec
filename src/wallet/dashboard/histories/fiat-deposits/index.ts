/** Money of a country that was paid in, and the proof of whose account it came from. */
export { statusType, statusTypeV2 } from './statusType';
