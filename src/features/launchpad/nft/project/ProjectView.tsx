import { View } from 'react-native';
import { PageHead } from '@/navigation/location/PageHead';
import { VText } from '@/ui/kit/VText';
import { Guide } from '../pieces/Guide';
import { useProjectTitle } from '../pieces/useProjectTitle';
import { OrderBookContainer } from '../trading/book/OrderBookContainer';
import { useIsMarketplace } from '../trading/market/useIsMarketplace';
import { UserOrderBookContainer } from '../trading/orders/UserOrderBookContainer';
import { useArtuvoTranslate } from '../translator/useArtuvoTranslate';
import { Pair } from './Pair';
import { Sale } from './Sale';
import { Story } from './Story';
import { Intro } from './sections/Intro';
import { NFTBalance } from './sections/NFTBalance';
import { Pic } from './sections/Pic';
import { SaleOff } from './sections/SaleOff';
import { useOpenProject } from './useOpenProject';

/** What it is and what it costs; then its story, as far as the app knows it. */
export function ProjectView() {
  const t = useArtuvoTranslate();
  const project = useOpenProject();
  const { status, name } = project;
  const title = useProjectTitle(project);
  const opening = (
    <View style={{ gap: 16 }}>
      <Intro />
      <Sale />
      <NFTBalance />
      <SaleOff />
    </View>
  );
  return (
    <>
      <PageHead title={title} back={{ type: 'root.artuvo.projects' }} />
      <View style={{ gap: 32 }}>
        <Pair first={opening} second={<Pic />} />
        {useIsMarketplace(status) && <Pair first={<OrderBookContainer />} second={<UserOrderBookContainer />} />}
        {name ? <Story /> : <VText type="l2">{t('projects.unknown')}</VText>}
        <Guide title="artuvo_investment_guide" />
      </View>
    </>
  );
}
