import { useCoinAccount } from '@/core/accounts';
import { formatUniAmount } from '@/core/amounts';
import { useArtuvoTranslate } from '../../translator/useArtuvoTranslate';

/** How many NFTs of a project wait in the user's sell orders, in words; nothing where none do. They are not lost. */
export function useOnOfferWords(nftName: string) {
  const t = useArtuvoTranslate();
  const offered = useCoinAccount(nftName)?.frozen_balance;
  return Number(offered) > 0
    ? t('projects.presale.on-offer', { amount: formatUniAmount(offered, nftName) })
    : undefined;
}
