/** Money of a country that was paid in, and the proof of whose account it came from. */
import { later } from '@/ui/shared/later';

export { fiatDepositHistoryFeature } from './feature';
export { statusType, statusTypeV2 } from './statusType';

/** For pages that bring the feature, and the words of "wallet". */
export const OwnershipProof = later(async () => (await import('./OwnershipProof')).OwnershipProof, null);
