import { later } from '@/ui/shared/later';
import { ToggleText } from '../desktop/ToggleText';
import { HeaderMenu } from '../HeaderMenu';
import { useMarketName } from './useMarketName';

const MarketChoice = later(async () => (await import('./MarketChoice')).MarketChoice);

/** Where one trades and in which language; a press opens the choice. */
export function MarketMenu() {
  const name = useMarketName();
  return (
    <HeaderMenu accessibilityLabel={name} panel={<MarketChoice />}>
      <ToggleText icon="globe">{name}</ToggleText>
    </HeaderMenu>
  );
}
