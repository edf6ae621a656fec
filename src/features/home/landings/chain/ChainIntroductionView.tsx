/*
 * Shows an outside page inside the app, under a title and, where mining is part of the build, with
 * a button that leads there. The balance and language travel in the address. Native apps put the
 * button into a fixed footer, the website beside the heading.
 */
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { useCoinAccount } from '@/core/accounts';
import { useStateGo } from '@/core/location';
import { getCurrentLocale, translate } from '@/i18n';
import { isBuilt } from '@/navigation';
import { PageHead } from '@/navigation/location/PageHead';
import NotFoundPage from '@/navigation/pages/NotFoundPage';
import { settings } from '@/platform/settings';
import { isNativeApp } from '@/platform/target';
import { WebPage } from '@/platform/WebPage';
import { Container } from '@/ui/base/Container';
import { Button } from '@/ui/kit/Button';
import { ViewWithFooterAbsolute } from '@/ui/kit/ViewWithFooterAbsolute';

/** The website's header and this page's heading. */
const ABOVE = 64 + 96;
const mining = { type: 'root.landing', payload: { mode: 'kovra' } };

/** The chain's foundation introduces it itself, in a page of its own that knows how much the reader has. */
export function ChainIntroductionView() {
  // On the web the page is at least as high as the window without the 160 above it: 900 leaves
  // 740.
  const { height } = useWindowDimensions();
  // Without an account the balance is sent as 0, and a language other than Vietnamese becomes
  // English.
  const query = new URLSearchParams({
    kovra_balance: String(useCoinAccount('kovra')?.balance ?? 0),
    language: getCurrentLocale() === 'vi' ? 'vi' : 'en',
  });
  // Stands below the hooks, which have to run in the same order on each render.
  if (!settings.CHAIN_SITE_URL) return <NotFoundPage />;
  const title = translate('chain_introduction');
  const introduction = (
    <WebPage
      testID="chain-introduction"
      title={title}
      address={`${settings.CHAIN_SITE_URL}/introduce-on-vantorix?${query}`}
      style={!isNativeApp && { minHeight: height - ABOVE }}
    />
  );
  // False when the page is not built, and React draws nothing for it.
  const mine = isBuilt(mining.type, mining.payload) && <MineButton />;
  if (isNativeApp)
    return (
      <ViewWithFooterAbsolute footerComponent={mine}>
        <PageHead title={title} />
        {introduction}
      </ViewWithFooterAbsolute>
    );
  return (
    <View style={styles.page}>
      <Container>
        <PageHead title={title}>{mine}</PageHead>
      </Container>
      {introduction}
    </View>
  );
}

function MineButton() {
  const stateGo = useStateGo();
  return <Button title={translate('chain_mine')} onPress={() => stateGo(mining)} />;
}

const styles = StyleSheet.create({ page: { flex: 1 } });
