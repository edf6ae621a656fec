import { displayCurrencyName } from '@/core/amounts';
import { beforeValue } from '@/i18n';
import type { ArtuvoProjectRecord } from '../records';
import { useArtuvoTranslate } from '../translator/useArtuvoTranslate';

/** "Film: Ferry 41"; a project that the app doesn't know is called as its NFTs are. */
export function useProjectTitle({ type, name, nft_name = '' }: Partial<ArtuvoProjectRecord>) {
  const t = useArtuvoTranslate();
  return name ? `${beforeValue(t(type))}${t(name)}` : displayCurrencyName(nft_name);
}
