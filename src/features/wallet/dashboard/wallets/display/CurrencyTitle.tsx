import { getCurrencyIcon } from '@/core/amounts';
import { CoinIconWithText } from '@/ui/classic';
import { VText } from '@/ui/kit';
import { getSpokenName } from '../rules';

/** Says which currency a part of the page is about. */
export const CurrencyTitle = ({ currency }: { currency: string }) => (
  <CoinIconWithText icon={getCurrencyIcon(currency)} size={28} spacing="md">
    <VText heading={2} type="h4">
      {getSpokenName(currency)}
    </VText>
  </CoinIconWithText>
);
