/*
 * Lays out the website's front page: a dark hero with money or a welcome, then open trades,
 * notices, banners, prices and posts. Screen width and login decide which parts appear and where.
 * The trade panel and everything below the prices come through laterSection, and the lower part
 * also sits in a lazy wrapper. WebHomeBelow takes over the banner and posts on narrow screens, so
 * the two views must agree on the width limit.
 */
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { selectActiveTradesCount, useIsLoggedIn } from '@/core/session';
import { loadWords, translate } from '@/i18n';
import { useHasNoticeMessages } from '@/navigation/notices/getNoticeMessages';
import { Container } from '@/ui/base/Container';
import { UnseenHeading } from '@/ui/base/UnseenHeading';
import { VLazyLoad } from '@/ui/classic/VLazyLoad';
import { COLORS } from '@/ui/kit/config/colors';
import { useLgScreen } from '@/ui/kit/config/screens';
import { NewCoinListSection } from '../coin-list';
import { JoinButtons } from './JoinButtons';
import { laterSection } from './laterSection';
import { HomeBanner, HomePostsSection, ImportanceNotice, OpenTrades, OwnMoney } from './sections';
import { TradeButtons } from './TradeButtons';
import { Welcome } from './Welcome';

/**
 * The module exports TradePanel by name, so the loader puts it under view. The blank box is 340
 * wide like the panel's own card; keep the two equal, or the words beside it shift.
 */
const TradePanel = laterSection(
  async () => ({ view: (await import('./TradePanel')).TradePanel }),
  <View style={{ width: 340, height: 254 }} />,
);
const Below = laterSection(async () => {
  // All five start together. The last one has no name on the left because only its completion
  // counts: the 'homeLandings' words are loaded before the view is handed over, so its first
  // render can translate them.
  const [{ WebHomeBelow: view }, { mainBannerFeature }, { productWidgetFeature }, { publicReviewsFeature }] =
    await Promise.all([
      import('./WebHomeBelow'),
      import('../banners/main-banner'),
      import('../widgets/feature'),
      import('@/features/company/public-reviews/feature'),
      loadWords('homeLandings'),
    ]);
  // Three features go with the view, for the main banner, the product widgets and the reviews that
  // WebHomeBelow shows.
  return { view, features: [mainBannerFeature, productWidgetFeature, publicReviewsFeature] };
});

/** The website's front page: what this is, what a coin costs, and the way in. */
export function WebHomeView() {
  const hasNotices = useHasNoticeMessages(['global']);
  // A wide hero holds the trade panel and a narrow one the two trade buttons instead, so there is
  // one way to start a trade in either case.
  const isWide = useLgScreen();
  const isLoggedIn = useIsLoggedIn();
  // A boolean, because a count of 0 in front of && would itself be rendered.
  const hasOpenTrades = useSelector(selectActiveTradesCount) > 0;
  return (
    <>
      <View style={styles.hero}>
        <Container>
          <View style={styles.row}>
            <View style={styles.words}>
              {isLoggedIn ? (
                <>
                  <UnseenHeading>{translate('tab_home')}</UnseenHeading>
                  <OwnMoney onDark isWide={isWide} />
                </>
              ) : (
                <Welcome onDark isWide={isWide} />
              )}
              {!isWide && <TradeButtons />}
              {!isLoggedIn && <JoinButtons onDark />}
            </View>
            {isWide && <TradePanel />}
          </View>
        </Container>
      </View>
      {hasOpenTrades && <OpenTrades />}
      {hasNotices && <ImportanceNotice />}
      {isWide && (
        <View style={styles.banners}>
          <HomeBanner />
        </View>
      )}
      <Container>
        <View style={isWide ? styles.columns : styles.list}>
          <View style={styles.prices}>
            <NewCoinListSection />
          </View>
          {isWide && <HomePostsSection width={396} />}
        </View>
      </Container>
      <VLazyLoad once height={600}>
        <Below />
      </VLazyLoad>
    </>
  );
}

/**
 * The minWidth of 0 lets the price column shrink below the width of its content, which leaves room
 * for the posts, 396 wide, beside it.
 */
const styles = StyleSheet.create({
  hero: { paddingVertical: 24, backgroundColor: COLORS.violet1000 },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 32 },
  words: { flex: 1, gap: 16 },
  // As high as the operator's pictures: the prices below them stay where they are.
  banners: { minHeight: 118, paddingTop: 16 },
  columns: { flexDirection: 'row', alignItems: 'flex-start', gap: 24, marginTop: 24 },
  list: { marginTop: 12 },
  prices: { flex: 1, minWidth: 0, backgroundColor: COLORS.white, borderRadius: 4 },
});
