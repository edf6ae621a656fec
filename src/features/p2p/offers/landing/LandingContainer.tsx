/*
 * Puts the landing page together: bars, notices and banners around one of three markets. The
 * address gives coin, type and query through useMarket; the type goes on to the default filters,
 * and the market itself is drawn only once these are ready. Most parts come through later, each
 * with its own import. The page also records in the store which kind of market is open.
 */
import { memo, useEffect } from 'react';
import { View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { isFiatToken } from '@/core/amounts';
import { selectActiveTradesCount, useIsLoggedIn } from '@/core/session';
import { getStore } from '@/core/store';
import { getCurrentLocale, loadWords } from '@/i18n';
import { useHasNoticeMessages } from '@/navigation/notices/getNoticeMessages';
import { isWeb } from '@/platform/target';
import { Container } from '@/ui/base/Container';
import { useLgScreen } from '@/ui/kit/config/screens';
import { later } from '@/ui/shared/later';
import { setP2PFeature } from '../best-offers/actions';
import { isGiftCardMarket, isWorldMarket } from '../filters/marketTypes';
import { useLastFilter } from '../filters/useLastFilter';
import { useGeneration } from '../offer-row/generation';
import { MarketBoard } from './market/MarketBoard';
import { useDefaultFilters } from './useDefaultFilters';
import { useMarket } from './useMarket';

// It has its place from the start; nobody waits for it.
const LandingNavBar = later(
  async () => (await import('../../my-trades/nav-bar')).LandingNavBar,
  isWeb ? <View style={{ height: 45 }} /> : null,
);
/**
 * The placeholder keeps room for the notices, so that the offers below move less when they arrive.
 */
const Notices = later(
  async () => (await import('@/navigation/notices')).NoticeMessages,
  <View style={{ height: 44 }} />,
);
const CrossCountryNotice = later(async () => (await import('./CrossCountryNotice')).CrossCountryNotice, null);
const OpenTrades = later(async () => {
  // Component, feature and words load side by side; the words have no name here because only their
  // arrival matters.
  const [{ OpenTrades }, { tradeFeature }] = await Promise.all([
    import('../../trade-room/open-trades'),
    import('../../trade-room/feature'),
    loadWords('p2pTradeRoom'),
  ]);
  // The feature has to be in the store before the component is handed over, since its first render
  // may already read that state. Without a store this step is passed over.
  await getStore()?.addFeature(tradeFeature);
  return OpenTrades;
}, null);
const FiatTokenBanner = later(async () => {
  // Waiting for the words too keeps the banner from being drawn before its text can be translated.
  const [{ FiatTokenBanner }] = await Promise.all([import('./FiatTokenBanner'), loadWords('p2pLanding')]);
  return FiatTokenBanner;
}, null);
const ReferralBanner = later(async () => (await import('./ReferralBanner')).ReferralBanner, null);
const UnsubscribePopup = later(
  async () => (await import('@/features/home/sections/unsubscribe')).UnsubscribePopup,
  null,
);

const Description = later(
  async () => (await import('./DescriptionWithPriceAndVolume')).DescriptionWithPriceAndVolume,
  null,
);

/**
 * Unlike the banners, the two markets loaded this way pass no placeholder of their own.
 */
const GiftCardSubLanding = later(async () => {
  const [{ GiftCardSubLanding }] = await Promise.all([import('../gift-card-landing'), loadWords('p2pLanding')]);
  return GiftCardSubLanding;
});
const OlderLanding = later(async () => {
  const [{ OlderLanding }] = await Promise.all([import('./older/OlderLanding'), loadWords('p2pLanding')]);
  return OlderLanding;
});

/** The front door of the market, with what has to be said above it. */
export const LandingContainer = memo(function LandingContainer() {
  // The component has no props, so under memo it renders again only for its own hooks, not because
  // its parent did.
  const hasNotices = useHasNoticeMessages(['global']);
  const { coin, type, query } = useMarket();
  const isLoggedIn = useIsLoggedIn();
  const hasOpenTrades = useSelector(selectActiveTradesCount) > 0;
  const isWide = useLgScreen();
  // False until the filters are set. The market waits for it, and so doesn't start with a filter
  // that is about to change.
  const isFiltered = useDefaultFilters({ mode: coin, type });
  // True tells the hook that the address already names a filter, which counts more than a
  // remembered one. An empty payment_methods in the query is still not undefined and counts as
  // named.
  useLastFilter(!!type || query.country_code !== undefined || query.payment_methods !== undefined);
  const isForGC = isGiftCardMarket(type);
  const isNewest = useGeneration() === 'v2.1';
  useOpenMarket(type);

  // Gift cards come first: their page is the same for every generation, and only the other types
  // are split between the board and the older landing.
  const Market = isForGC ? GiftCardSubLanding : isNewest ? MarketBoard : OlderLanding;
  return (
    <>
      {/* On a small screen a visitor sees offers instead: the bar leads to pages of people with an account. */}
      {(isWide || isLoggedIn) && <LandingNavBar coinCurrency={coin} isForGC={isForGC} />}
      {hasOpenTrades && <OpenTrades />}
      {hasNotices && (
        <Container>
          <View style={{ paddingTop: 12 }}>
            <Notices places={['global']} isCarousel />
          </View>
        </Container>
      )}
      {isLoggedIn && <CrossCountryNotice />}
      {isFiatToken(coin) && <FiatTokenBanner token={coin} />}
      {isFiltered && <Market />}
      {/* Below the offers: it comes later than they do, and moves none away from under a finger. */}
      <ReferralBanner />
      {isWeb && getCurrentLocale() === 'vi' && <Description coin={coin} />}
      {query.unsubscribe_daily_price ? <UnsubscribePopup /> : null}
    </>
  );
});

/** Other pages ask which market the reader comes from. */
function useOpenMarket(type?: string) {
  const dispatch = useDispatch();
  const isGiftCardFeature = isGiftCardMarket(type);
  // Gift cards are taken out here so that exactly one of the three flags is true. A type that
  // passes both tests counts as gift card only; one that passes neither leaves
  // isP2PLandingFeature.
  const isBuySellUSDFeature = isWorldMarket(type) && !isGiftCardFeature;
  // Depends on the flags and not on the type, so a move between two types of the same kind
  // dispatches nothing. There is no cleanup: the last answer stays for the pages that follow.
  useEffect(() => {
    const isP2PLandingFeature = !isGiftCardFeature && !isBuySellUSDFeature;
    dispatch(setP2PFeature({ isP2PLandingFeature, isBuySellUSDFeature, isGiftCardFeature }));
  }, [dispatch, isGiftCardFeature, isBuySellUSDFeature]);
}
