/*
 * Lays out a menu and the chosen content in a grid of 12 columns: both on large screens, one of
 * them on small ones. The choice is the caller's: `initialPayload` decides what is shown, and the
 * functions given to the menu and the content only take care of scrolling. Two hooks work with
 * that, one remembering how far the menu was scrolled, the other moving view and focus to a new
 * choice.
 */
import {
  type ComponentType,
  type ReactNode,
  type RefObject,
  useCallback,
  useEffect,
  useLayoutEffect,
  useRef,
} from 'react';
import { StyleSheet, View } from 'react-native';
import { translate } from '@/i18n/translate';
import { isWeb } from '@/platform/target';
import { pageScroll } from '../base/pageScroll';
import { scrollIntoView } from '../base/scrollIntoView';
import { useLgScreen } from '../kit/config/screens';
import { Col } from './Col';
import { Icon } from './Icon';
import { NotScrollTopAnchor } from './NotScrollTopAnchor';
import { PlainText } from './PlainText';
import { Row } from './Row';
import { VerticalLayout } from './VerticalLayout';

export interface VerticalNavigationProps<Payload = unknown> {
  /** Width of the menu on large screens, in columns out of 12. */
  menuCol?: number;
  Menu: ComponentType<{ setMainContentPayload(payload: Payload): void }>;
  renderMainContent(initialPayload: Payload | undefined, setMainContentPayload: (payload: Payload) => void): ReactNode;
  initialPayload?: Payload;
  disableBack?: boolean;
  backText?: string;
  onBack?: () => void;
  testID?: string;
}

/** A menu with what was chosen beside it; on small screens one of the two, with a way back. */
export function VerticalNavigation<Payload>({
  menuCol = 4,
  Menu,
  renderMainContent,
  initialPayload,
  disableBack = false,
  backText = translate('back'),
  onBack,
  testID,
}: VerticalNavigationProps<Payload>) {
  const isWide = useLgScreen();
  const top = useRef<View>(null);
  // Only null and undefined mean that nothing is chosen, so a payload of 0 or an empty string
  // still opens the content.
  const isChosen = initialPayload !== undefined && initialPayload !== null;
  const leaveMenu = useKeptPlace(isChosen && !isWide);
  // Takes no payload, so the caller has to change `initialPayload` for another choice to appear.
  // The place in the menu must be noted first, because the scrolling after it moves the page.
  const showTop = useCallback(() => {
    leaveMenu();
    if (isWeb) scrollIntoView(top.current);
  }, [leaveMenu]);
  useTakenOver(top, initialPayload);
  return (
    <Row testID={testID}>
      {(!isChosen || isWide) && (
        <Col xs={12} lg={menuCol}>
          <Menu setMainContentPayload={showTop} />
        </Col>
      )}
      {(isChosen || isWide) && (
        <Col xs={12} lg={12 - menuCol}>
          <View ref={top} tabIndex={-1} style={styles.chosen}>
            <VerticalLayout itemSpacing="xl">
              {!isWide && !disableBack && (
                <NotScrollTopAnchor testID="btn-back" variant="base" onClick={() => onBack?.()}>
                  <View style={{ flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: 44 }}>
                    <Icon icon="left-open-big" size={16} color="secondary" />
                    <PlainText size={20}>{backText}</PlainText>
                  </View>
                </NotScrollTopAnchor>
              )}
              {renderMainContent(initialPayload, showTop)}
            </VerticalLayout>
          </View>
        </Col>
      )}
    </Row>
  );
}

/** The eyes, the keyboard and screen readers go on in what was chosen, wherever in the page the press was. */
function useTakenOver(place: RefObject<View | null>, chosen: unknown) {
  // Starts with the first payload, so a page that opens with a choice does not grab the focus.
  const last = useRef(chosen);
  useEffect(() => {
    if (last.current === chosen) return;
    // Noted before the exit below, so that clearing counts too: going from A to nothing and back
    // to A moves the focus again.
    last.current = chosen;
    if (!isWeb || !chosen) return;
    scrollIntoView(place.current);
    // The target has a `tabIndex` of -1: code can focus it, but the Tab key passes it by.
    place.current?.focus();
  }, [chosen]);
}

/** Whoever comes back to a long menu finds it where they left it. */
function useKeptPlace(isMenuGone: boolean) {
  const place = useRef(0);
  const wasGone = useRef(isMenuGone);
  // A layout effect runs before the browser paints, so the page is not seen at the wrong height. A
  // menu left at 1200 gives way to content at 0, and coming back returns to 1200. Nothing moves on
  // mount, as `wasGone` starts out equal.
  useLayoutEffect(() => {
    if (wasGone.current !== isMenuGone) pageScroll.goTo(isMenuGone ? 0 : place.current);
    wasGone.current = isMenuGone;
  }, [isMenuGone]);
  // Keeps its identity between renders, and with it `showTop`, which is handed to the menu and the
  // content.
  return useCallback(() => {
    place.current = pageScroll.now();
  }, []);
}

/**
 * Hides the focus ring on a box that gets focus from code. The cast is there because React
 * Native's type lacks `none`.
 */
const styles = StyleSheet.create({ chosen: { outlineStyle: 'none' as 'solid' } });
