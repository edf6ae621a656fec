import { translate } from '@/i18n';
import { Accordion } from '@/ui/classic/Accordion';
import { STATUS } from '../constants';
import { useIsMarketplace } from '../trading/market/useIsMarketplace';

const numbers = [1, 2, 3, 15, 18, 20] as const;
const HOW_TO_SELL = 3;

/** Where people can't trade NFTs with each other, nobody reads how to sell them. */
export function Questions() {
  const canSell = useIsMarketplace(STATUS.CLOSED);
  return (
    <Accordion
      multiple
      items={numbers
        .filter(number => canSell || number !== HOW_TO_SELL)
        .map(number => ({
          title: translate(`artuvo_faq_${number}_question`),
          content: translate(`artuvo_faq_${number}_answer`),
        }))}
    />
  );
}
