import { useAvailableCoinBalance } from '@/core/accounts';
import { formatUniAmount } from '@/core/amounts';
import { withSpace } from '@/i18n';
import { Box } from '@/ui/kit/Box';
import { VText } from '@/ui/kit/VText';
import { useOnOfferWords } from '../trading/market/useOnOfferWords';
import { useArtuvoTranslate } from '../translator/useArtuvoTranslate';

/** How many NFTs of a project the user has. */
export function YouOwn({ nftName }: { nftName: string }) {
  const t = useArtuvoTranslate();
  const owned = useAvailableCoinBalance(nftName);
  const onOffer = useOnOfferWords(nftName);
  if (owned === undefined) return null;
  return (
    <Box backgroundColor="white" paddingHorizontal="2x" paddingVertical="1x">
      <VText>
        {withSpace(t('projects.presale.you-own'))}
        <VText bold>{formatUniAmount(owned, nftName)}</VText>
      </VText>
      {onOffer && <VText type="l4">{onOffer}</VText>}
    </Box>
  );
}
