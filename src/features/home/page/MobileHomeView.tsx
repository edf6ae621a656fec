/*
 * Composes the phone's home page from what the session knows: notices and open trades first, then
 * money or a welcome, then trade buttons. The coin sheet and the banners come through
 * laterSection, whose loaders import their code only when called. Each loader hands back its view
 * together with the features that go with it.
 */
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { isPublishedFeature } from '@/core/env';
import { selectActiveTradesCount, useCurrentUser, useIsLoggedIn } from '@/core/session';
import { useHasNoticeMessages } from '@/navigation/notices/getNoticeMessages';
import { useWhiteStatusBar } from '@/navigation/phone/useWhiteStatusBar';
import { Container } from '@/ui/base/Container';
import { JoinButtons } from './JoinButtons';
import { laterSection } from './laterSection';
import { HomePostsSection, ImportanceNotice, OpenTrades, OwnMoney } from './sections';
import { TradeButtons } from './TradeButtons';
import { Welcome } from './Welcome';

const MobileSheet = laterSection(
  async () => {
    // Both imports start at once, so the wait is that of the slower one. If either fails the whole
    // loader rejects, and no view comes without its feature.
    const [{ MobileSheet: view }, { productWidgetFeature }] = await Promise.all([
      import('./MobileSheet'),
      import('../widgets/feature'),
    ]);
    return { view, features: [productWidgetFeature] };
  },
  <View style={{ height: 520 }} />,
);
const MobileBanners = laterSection(async () => {
  const { MobileBanners: view, bannersFeature } = await import('../banners');
  return { view, features: [bannersFeature] };
});

/** The phone app's first tab: what one owns, what coins cost, then what else there is. */
export function MobileHomeView() {
  const hasNotices = useHasNoticeMessages(['global']);
  // The flag is looked up for the current user, so the outcome may change on login.
  useWhiteStatusBar(isPublishedFeature('new_home_page_mobile', useCurrentUser()));
  const isLoggedIn = useIsLoggedIn();
  // Compared with 0 before it meets &&: a bare 0 would be rendered as text, which React Native
  // does not allow outside a Text.
  const hasOpenTrades = useSelector(selectActiveTradesCount) > 0;
  return (
    <>
      {hasNotices && <ImportanceNotice />}
      {hasOpenTrades && <OpenTrades />}
      <Container>
        <View style={styles.top}>
          {isLoggedIn ? <OwnMoney /> : <Welcome />}
          <TradeButtons />
          {!isLoggedIn && <JoinButtons />}
        </View>
      </Container>
      <MobileSheet />
      <MobileBanners />
      <HomePostsSection />
    </>
  );
}

const styles = StyleSheet.create({ top: { gap: 16, paddingVertical: 16 } });
