import { later } from '@/ui/shared/later';
import { ToggleText } from '../desktop/ToggleText';
import { HeaderMenu } from '../HeaderMenu';
import { useMarketName } from './useMarketName';

const MarketChoice = later(async () => (await import('./MarketChoice')).MarketChoice);

/** Where one trades and in which language; a press opens the choice. Beside other menus a sign has to do. */
export function MarketMenu({ isSmall }: { isSmall: boolean }) {
  const name = useMarketName();
  return (
    <HeaderMenu accessibilityLabel={name} panel={<MarketChoice />}>
      <ToggleText icon="globe" isSmall={isSmall}>
        {name}
      </ToggleText>
    </HeaderMenu>
  );
}
