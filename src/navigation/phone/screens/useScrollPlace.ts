import { useLayoutEffect, useRef } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent, ScrollView } from 'react-native';
import type { Location } from '@/core/location/records';

/**
 * A screen can show one place after another: a list, one of its rows, the next page. Each begins at its top, but whoever
 * goes back to a place finds it where they left it.
 */
export function useScrollPlace(location?: Location) {
  const ref = useRef<ScrollView>(null);
  const scrolled = useRef(0);
  const place = JSON.stringify(location?.payload);
  const page = location?.query.page;
  const shown = useRef({ place, page });
  const left = useRef<{ place: string; scrolled: number }[]>([]);
  useLayoutEffect(() => {
    const before = shown.current;
    if (before.place === place && before.page === page) return;
    shown.current = { place, page };
    const at = left.current.findIndex(one => one.place === place);
    const y = (before.place !== place && left.current[at]?.scrolled) || 0;
    if (at >= 0) left.current.length = at;
    else if (before.place !== place) left.current.push({ place: before.place, scrolled: scrolled.current });
    ref.current?.scrollTo({ y, animated: false });
  }, [place, page]);
  const onScroll = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    scrolled.current = nativeEvent.contentOffset.y;
  };
  /** Says whether there was a way to go. */
  const scrollToTop = () => {
    ref.current?.scrollTo({ y: 0, animated: true });
    return scrolled.current > 0;
  };
  return { scrollToTop, scroll: { ref, onScroll, scrollEventThrottle: 100 } };
}
