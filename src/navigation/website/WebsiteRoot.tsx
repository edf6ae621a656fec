import { Fragment, useLayoutEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { translate, useLanguage } from '@/i18n';
import { browserPage } from '@/platform/browserPage';
import { hideSplashScreen } from '@/platform/splash';
import { colorValue } from '@/ui/base/palette';
import { SkipLink } from '@/ui/base/SkipLink';
import { useSecondDrawing } from '@/ui/base/useSecondDrawing';
import { COLORS } from '@/ui/kit/config/colors';
import { FlashContainer } from '../flash';
import { aboveThePage } from '../flash/aboveThePage';
import { useLocationData, useRouteLocation } from '../location/hooks';
import { useMatch } from '../location/useMatch';
import { PageView } from '../router/PageView';
import { pageOf } from '../router/pages';
import { usePage } from '../router/usePage';
import { Header } from '../web-header/Header';
import { Footer } from './frame/Footer';
import { selectPageLoading } from './slice';
import { usePageHead } from './usePageHead';

/** The website: the frame and the page of the current address. `openFirstPage` comes before it. */
export function WebsiteRoot() {
  const language = useLanguage();
  return (
    <Fragment key={language}>
      <Frame />
    </Fragment>
  );
}

function Frame() {
  const { type } = useRouteLocation();
  const { backgroundColor, noFooter, noFooterMargin } = useLocationData();
  const loading = useSelector(selectPageLoading);
  const isDrawnWhole = useSecondDrawing();
  usePageHead();

  return (
    <View style={[styles.frame, { backgroundColor: colorValue(backgroundColor ?? 'gray50') }]}>
      <SkipLink to="page" />
      <Header />
      {loading && <View role="progressbar" accessibilityLabel={translate('ui_loading')} style={styles.loading} />}
      <View role="main" id="page" testID={type} tabIndex={-1} style={[styles.page, !noFooterMargin && styles.apart]}>
        <FlashContainer />
        {aboveThePage.alerts}
        <CurrentPage key={useVisit()} />
      </View>
      {!noFooter && isDrawnWhole && <Footer />}
      {aboveThePage.question}
    </View>
  );
}

/**
 * Each page that is opened is drawn anew, from its top. With `noScrollTop` it is the same page, in which somebody chose
 * something that stands in its address: it keeps its place, and what was typed into it.
 */
function useVisit() {
  const { type, pathname, payload } = useRouteLocation();
  const page = pageOf(type, payload); // the front door of an area opens the same page as its full address
  const visit = useRef({ page, key: type + pathname });
  if (!payload.noScrollTop || page !== visit.current.page) visit.current = { page, key: type + pathname };
  return visit.current.key;
}

function CurrentPage() {
  const location = useRouteLocation();
  const match = useMatch();
  const page = usePage(location);
  const cameFrom = location.prev?.type;
  useLayoutEffect(() => {
    void hideSplashScreen();
    browserPage.restoreScroll();
    // A screen reader goes on with the new page; the first one it reads from its top.
    if (cameFrom) browserPage.focus('page');
  }, []);
  return (
    <>
      {aboveThePage.title}
      <PageView page={page} match={match} location={location} />
    </>
  );
}

const styles = StyleSheet.create({
  // As tall as its content, so that the document scrolls and the header can stay.
  frame: { flex: 1, alignSelf: 'flex-start', minHeight: '100%' },
  // Never shorter than the window: while a page is on its way, the footer doesn't come up to where somebody presses.
  page: { flexGrow: 1, minHeight: 'calc(100vh - 64px)' as unknown as number, outlineStyle: 'none' as 'solid' },
  apart: { paddingBottom: 48 },
  loading: {
    position: 'fixed' as 'absolute',
    top: 0,
    left: 0,
    right: 0,
    height: 3,
    zIndex: 20,
    backgroundColor: COLORS.primaryA,
  },
});
