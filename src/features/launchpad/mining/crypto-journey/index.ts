import { later } from '@/ui/shared/later';

/** Reads and coins for whoever wants to go on from here. It stands far down: its code comes when it is first drawn. */
export const CryptoJourney = later(async () => (await import('./CryptoJourneySection')).CryptoJourneySection, null);
