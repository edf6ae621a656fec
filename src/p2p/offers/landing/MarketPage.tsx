import { getCurrentCoin } from '@/core/amounts';
import { type PageModule, useLocationStateParams } from '@/navigation';
import { Container } from '@/ui/base/Container';
import { offersFeatures } from '../feature';
import { QuickTradeOffersView } from '../offers-list';

/** The market of the coin and country that the address names. */
export default function MarketPage() {
  const { type = 'buy' } = useLocationStateParams() as { type?: string };
  return (
    <Container>
      <QuickTradeOffersView coin={getCurrentCoin()} mode={type.startsWith('sell') ? 'sell' : 'buy'} />
    </Container>
  );
}

export const features = offersFeatures;
export const words: PageModule['words'] = [];
