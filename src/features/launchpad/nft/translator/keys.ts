import type { TextKey } from '@/i18n/words';

/** The keys of the NFT tables: they have dots, those of the app have none. */
export type NftText = Extract<TextKey, `${string}.${string}`>;

export type NftParams = Record<string, string | number>;
