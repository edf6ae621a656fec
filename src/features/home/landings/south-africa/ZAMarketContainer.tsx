/*
 * Puts together the South African landing from the shared market sections and its own support
 * section. The screen width decides where prices stand, and the session decides whether the hero
 * invites to register. Presses go through stateGo with targets from utmLogin, which
 * SwapInfoContainer receives whole.
 */
import { StyleSheet, View } from 'react-native';
import { useStateGo } from '@/core/location';
import { useIsLoggedIn } from '@/core/session';
import { translate } from '@/i18n';
import { useLgScreen } from '@/ui/kit/config/screens';
import { CallToAction } from '../market/CallToAction';
import { CoinPrices } from '../market/CoinPrices';
import { Hero } from '../market/Hero';
import { NoticeForAll } from '../market/NoticeForAll';
import { ReviewInfoContainer } from '../market/ReviewInfoContainer';
import { SellingPoints } from '../market/SellingPoints';
import { SwapInfoContainer } from '../market/SwapInfoContainer';
import { useMarketLanding } from '../market/useMarketLanding';
import { SupportView } from './SupportView';
import { utmLogin } from './utmLogin';

/** What a stranger in South Africa sees first. */
export function ZAMarketContainer() {
  useMarketLanding();
  const stateGo = useStateGo();
  // On a large screen six coins stand in a block of their own; on a smaller one
  // LandingBannerContainer shows three inside the hero. Both test the same hook, so change them
  // together or prices appear twice or not at all.
  const isLgScreen = useLgScreen();
  return (
    <>
      <NoticeForAll />
      {isLgScreen && <ZaLargeScreenBlock />}
      <LandingBannerContainer />
      <SellingPoints onPress={() => stateGo(utmLogin.uspSection)} />
      <SwapInfoContainer country="za" money="zar" targets={utmLogin} />
      <ReviewInfoContainer />
      <SupportView />
    </>
  );
}

/** Where there is room, prices stand above everything else. */
const ZaLargeScreenBlock = () => (
  <View testID="landing-za-prices" style={styles.prices}>
    <CoinPrices coins={['btc', 'eth', 'usdt', 'xrp', 'ltc', 'doge']} color="text900" />
  </View>
);

/**
 * Someone logged in gets the hero without a button, since its target is the login route.
 */
function LandingBannerContainer() {
  const stateGo = useStateGo();
  const isUserLoggedIn = useIsLoggedIn();
  const isLgScreen = useLgScreen();
  return (
    <Hero>
      {!isLgScreen && <CoinPrices coins={['btc', 'eth', 'usdt']} />}
      {!isUserLoggedIn && (
        <CallToAction title={translate('register_now')} onPress={() => stateGo(utmLogin.heroBanner)} />
      )}
    </Hero>
  );
}

const styles = StyleSheet.create({ prices: { paddingVertical: 16, backgroundColor: '#FAF6FF' } });
