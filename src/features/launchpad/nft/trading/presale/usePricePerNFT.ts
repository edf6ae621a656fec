import type { Amount } from '@/core/amounts';

/** USDT for one NFT: so the server says a project's price. */
export const usePricePerNFT = (price: Amount | null | undefined) => price ?? 0;
