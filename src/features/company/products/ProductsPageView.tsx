/*
 * Renders the product sections one below the other and gives each a handler that sends the app to
 * a route action. The actions for swap, pools, lending and the wallet are constants, while the
 * market one comes from `useMainFeatureEntry`. For the three sections that can be missing, the
 * action that is tested is also the one sent on a press, so what is offered and where it leads
 * stay in step.
 */
import { StyleSheet, View } from 'react-native';
import { useStateGo } from '@/core/location';
import type { RouteAction } from '@/core/location/records';
import { translate } from '@/i18n';
import { isBuilt, useMainFeatureEntry } from '@/navigation';
import { Container } from '@/ui/base/Container';
import { useLgScreen } from '@/ui/kit/config/screens';
import { useStructuredData } from '../useStructuredData';
import { ProductBanner } from './ProductBanner';
import { ProductBuySellWithFiat, ProductLending, ProductLiquidity, ProductSwap, ProductWallet } from './sections';

const area = (mode: string) => ({ type: 'root.landing', payload: { mode } });
const swap = area('swap');
const pools = area('pool');
const lending = area('lending');
const wallet = { type: 'root.dashboard.wallets' };

/** What is closed in the reader's country is left out. */
export function ProductsPageView() {
  useStructuredData('CollectionPage', translate('vantorix_products'));
  const stateGo = useStateGo();
  const market = useMainFeatureEntry();
  // Swap, pools and lending go through this check. The market and wallet sections are rendered
  // without it.
  const isOpen = ({ type, payload }: RouteAction) => isBuilt(type, payload);
  return (
    <>
      <ProductBanner />
      <Container testID="products-container">
        <View style={useLgScreen() ? styles.wide : styles.narrow}>
          <ProductBuySellWithFiat gotoMarket={() => stateGo(market)} />
          {isOpen(swap) && <ProductSwap gotoSwap={() => stateGo(swap)} />}
          {isOpen(pools) && <ProductLiquidity gotoLiquidity={() => stateGo(pools)} />}
          {isOpen(lending) && <ProductLending gotoLending={() => stateGo(lending)} />}
          <ProductWallet gotoWallet={() => stateGo(wallet)} />
        </View>
      </Container>
    </>
  );
}

const styles = StyleSheet.create({
  wide: { gap: 96, paddingVertical: 80 },
  narrow: { gap: 64, paddingVertical: 40 },
});
