/*
 * Wraps the coin list's popup so that its code comes by a dynamic import.
 */
import { popupOnDemand } from '@/ui/base/popupOnDemand';

export const CoinListPopup = popupOnDemand(async () => (await import('../coin-list/CoinListPopup')).CoinListPopup);
