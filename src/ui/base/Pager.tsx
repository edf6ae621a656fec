/*
 * Lays the pages in a horizontal scroll view, each as wide as the view was measured to be.
 * `current` is the shared state: buttons, dots and the timer set it through `turnTo`, which also
 * scrolls, while scrolling by hand reports back through `onScroll`. The timer runs only while
 * nothing holds the pages.
 */
import { type ReactNode, useCallback, useEffect, useRef, useState } from 'react';
import { Pressable, ScrollView, StyleSheet, View } from 'react-native';
import { translate } from '@/i18n/translate';
import { isMotionWelcome } from '@/platform/motion';
import { movement } from '@/platform/movement';
import { fromStart } from '@/platform/rowPlaces';
import { Icon } from '../classic/Icon';
import { COLORS } from '../kit/config/colors';
import { Indicator } from '../kit/Indicator';
import { disc } from './disc';
import { FINGER } from './touchTarget';

interface PagerProps {
  pages: ReactNode[];
  /** The page that is shown at first. */
  start?: number;
  /** Turns to the next page after so many ms; not while somebody touches the pages, points at them or has the focus there. */
  interval?: number;
  hasDots?: boolean;
  hasControls?: boolean;
  isAnimated?: boolean;
  /**
   * Left out, the height follows the content.
   */
  height?: number;
  padding?: number;
  testID?: string;
}

/** Pages side by side, of which one is seen. They are turned by hand, by buttons or by themselves. */
export function Pager({
  pages,
  start = 0,
  interval,
  hasDots,
  hasControls,
  isAnimated = true,
  height,
  padding = 0,
  testID,
}: PagerProps) {
  const scroll = useRef<ScrollView>(null);
  // Zero until the first layout; no page has a place to scroll to before that, so the timer waits
  // for it as well.
  const [width, setWidth] = useState(0);
  const [current, setCurrent] = useState(start);
  // Holding, focus and the pause button have a flag each, so that lifting a finger does not undo a
  // pause that somebody asked for.
  const [isHeld, setHeld] = useState(false);
  const [hasFocus, setFocus] = useState(false);
  const [isPaused, setPaused] = useState(false);
  // Also decides whether there is a pause button. A single page never turns, since its successor
  // would be itself.
  const turns = interval !== undefined && isMotionWelcome() && pages.length > 1;

  const turnTo = useCallback(
    (page: number) => {
      // Wraps at both ends. With 5 pages, -1 gives (-1 + 5) % 5 = 4 and 5 gives 10 % 5 = 0;
      // without the added length, -1 would stay negative.
      const next = (page + pages.length) % pages.length;
      setCurrent(next);
      scroll.current?.scrollTo({ x: fromStart(next * width), animated: isAnimated && movement(1) > 0 });
    },
    [pages.length, width, isAnimated],
  );

  // One timeout per page rather than a running interval: `current` is a dependency, so a page
  // turned by hand gets its full time too, and the cleanup drops the timer as soon as somebody
  // holds the pages.
  useEffect(() => {
    if (!turns || isHeld || hasFocus || isPaused || width === 0) return;
    const timer = setTimeout(() => turnTo(current + 1), interval);
    return () => clearTimeout(timer);
  }, [turns, interval, isHeld, hasFocus, isPaused, width, current, turnTo]);

  // It is `false` when the pages do not turn by themselves, and the padding below relies on that.
  // Without dots the button lies over the right edge, so each page leaves `FINGER` free there
  // instead of `padding`.
  const pause = turns && (
    <Pressable
      role="button"
      aria-label={translate(isPaused ? 'ui_go_on' : 'ui_pause')}
      onPress={() => setPaused(!isPaused)}
      style={hasDots ? styles.pause : styles.pauseBeside}
    >
      <Icon icon={isPaused ? 'play' : 'pause'} size={14} color="text500" />
    </Pressable>
  );
  // `onContentSizeChange` puts `current` back in view without animation once the pages get their
  // width, which brings up the `start` page at first and keeps the same page after a resize.
  return (
    <View
      testID={testID}
      onPointerEnter={() => setHeld(true)}
      onPointerLeave={() => setHeld(false)}
      onFocus={() => setFocus(true)}
      onBlur={() => setFocus(false)}
    >
      <ScrollView
        ref={scroll}
        tabIndex={0}
        horizontal
        pagingEnabled
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={100}
        onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
        onContentSizeChange={() => scroll.current?.scrollTo({ x: fromStart(current * width), animated: false })}
        onScrollBeginDrag={() => setHeld(true)}
        onTouchStart={() => setHeld(true)}
        onTouchEnd={() => setHeld(false)}
        onMomentumScrollEnd={() => setHeld(false)}
        onScroll={({ nativeEvent }) => {
          const page = fromStart(nativeEvent.contentOffset.x) / (width || 1);
          // Takes a page over only when it has almost come to rest. At a width of 320 an offset of
          // 630 is page 1.97 and counts as 2, while 480 is page 1.5 and changes nothing.
          if (Math.abs(page - Math.round(page)) < 0.05) setCurrent(Math.round(page));
        }}
        style={{ height }}
      >
        {pages.map((page, index) => (
          <View key={index} style={{ width, paddingLeft: padding, paddingRight: pause && !hasDots ? FINGER : padding }}>
            {page}
          </View>
        ))}
      </ScrollView>
      {hasControls && pages.length > 1 && (
        <>
          <Turn icon="left-open-big" label={translate('previous')} side="left" onPress={() => turnTo(current - 1)} />
          <Turn icon="right-open-big" label={translate('next')} side="right" onPress={() => turnTo(current + 1)} />
        </>
      )}
      {hasDots ? (
        <View style={styles.foot}>
          <Indicator indicatorQuantity={pages.length} activeIndex={current} onChangeIndicator={turnTo} />
          {pause}
        </View>
      ) : (
        pause
      )}
    </View>
  );
}

interface TurnProps {
  icon: string;
  label: string;
  side: 'left' | 'right';
  onPress(): void;
}

/**
 * The outer view spans the whole height to centre the button; `box-none` lets touches beside the
 * button through to the pages.
 */
const Turn = ({ icon, label, side, onPress }: TurnProps) => (
  <View pointerEvents="box-none" style={[styles.side, side === 'left' ? styles.left : styles.right]}>
    <Pressable role="button" aria-label={label} onPress={onPress} style={styles.turn}>
      <Icon icon={icon} size={24} color="text800" />
    </Pressable>
  </View>
);

const styles = StyleSheet.create({
  foot: { flexDirection: 'row', justifyContent: 'center', alignItems: 'center' },
  // As large as a finger needs, without making the line of dots higher.
  pause: { width: FINGER, height: FINGER, marginVertical: -14, alignItems: 'center', justifyContent: 'center' },
  // Without dots it stands at the end of what it holds.
  pauseBeside: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    right: 0,
    width: FINGER,
    alignItems: 'center',
    justifyContent: 'center',
  },
  side: { position: 'absolute', top: 0, bottom: 0, justifyContent: 'center' },
  left: { left: 4 },
  right: { right: 4 },
  turn: { ...disc(44), backgroundColor: COLORS.white, opacity: 0.9 },
});
