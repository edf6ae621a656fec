import { translate } from '@/i18n';
import type { NftParams, NftText } from './keys';

/** A text with what has to be filled in. */
interface NftDescriptor {
  key: NftText;
  parameters?: NftParams;
}

/** Projects name their texts by keys, and some have none: nothing gives the empty text. */
export function translateNft(text?: NftText | '' | NftDescriptor | null, params: NftParams = {}): string {
  const { key, parameters } = typeof text === 'object' && text ? text : { key: text, parameters: {} };
  return typeof key === 'string' && key ? String(translate(key, { ...parameters, ...params })) : '';
}

/** The texts of projects and their NFTs, which are fetched with these pages. */
export const useArtuvoTranslate = () => translateNft;
