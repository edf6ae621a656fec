/*
 * Puts the page of the gift card market together: side, coin and filter on top, then the offers,
 * and below them a video and the instructions. Coin and side come from `useMarket`, the kinds of
 * cards from the payment settings. The page holds no state of its own for them; changing the side
 * is a navigation to another address.
 */
import { StyleSheet, View } from 'react-native';
import { spokenCurrencyName } from '@/core/amounts';
import { useStateGo } from '@/core/location';
import { useIsLoggedIn } from '@/core/session';
import { translate } from '@/i18n';
import { isNativeApp } from '@/platform/target';
import { Container } from '@/ui/base/Container';
import { COLORS } from '@/ui/kit/config/colors';
import { useLgScreen } from '@/ui/kit/config/screens';
import { LandingTitle } from '@/ui/kit/LandingTitle';
import { usePaymentSettings } from '../best-offers';
import { formatP2pGcUrl } from '../filters/marketTypes';
import { PaymentSettingsBar } from '../filters/PaymentSettingsBar';
import { CoinSelector } from '../landing/CoinSelector';
import { OfferQuickList } from '../landing/OfferQuickList';
import { MobileView as SideTabs } from '../landing/OfferTypeTab';
import { useMarket } from '../landing/useMarket';
import type { OfferType } from '../records';
import { BottomBanner } from './BottomBanner';
import { HowToBuyBTCWithGC } from './HowToBuyBTCWithGC';
import { VideoPlayer } from './VideoPlayer';

/** The market for gift cards: the offers first, then how it works. */
export function GiftCardSubLanding() {
  const { coin, side, query } = useMarket();
  const { giftCardTypes } = usePaymentSettings();
  // Decides about the banner at the end, which only people who aren't logged in see.
  const isLoggedIn = useIsLoggedIn();
  const isLgScreen = useLgScreen();
  const stateGo = useStateGo();
  const coinName = spokenCurrencyName(coin);
  // Goes into the sentences of the instructions. Only a single kind is named, as in "Google Play
  // gift card"; none or several give plain "gift card".
  const card = giftCardTypes.length === 1 ? `${giftCardTypes[0]} gift card` : 'gift card';

  // Carries the chosen kinds over to the other side. With "Google Play" alone, "sell" leads to
  // "sell-via-google-play-gift-card"; with two kinds it is "sell-via-gift-card", as an address can
  // name just one.
  const onOfferTypeChange = (next: OfferType) =>
    stateGo({
      type: 'root.landing',
      payload: { type: formatP2pGcUrl({ type: `${next}-via-gift-card`, giftCardTypes }), noScrollTop: true },
    });
  return (
    <View style={styles.page}>
      <Container>
        <View style={styles.parts}>
          {/* The phone's header says it. */}
          {!isNativeApp && (
            <LandingTitle>
              {translate(side === 'buy' ? 'gift_cards_buy' : 'gift_cards_sell', { coinName })}
            </LandingTitle>
          )}
          <View style={isLgScreen && styles.narrow}>
            <SideTabs offerType={side} onChange={onOfferTypeChange} />
          </View>
          <CoinSelector coinCurrency={coin} query={query} />
          <PaymentSettingsBar type={side} />
          <OfferQuickList />
          <View style={styles.narrow}>
            <VideoPlayer />
          </View>
          <HowToBuyBTCWithGC type={card} />
          {!isLoggedIn && <BottomBanner />}
        </View>
      </Container>
    </View>
  );
}

/**
 * `narrow` keeps the video, and on large screens the tabs, at 560 or less in the middle, while the
 * offers may use the full width.
 */
const styles = StyleSheet.create({
  page: { backgroundColor: COLORS.violettwo50 },
  parts: { gap: 16, paddingVertical: isNativeApp ? 12 : 24 },
  narrow: { width: '100%', maxWidth: 560, alignSelf: 'center' },
});
