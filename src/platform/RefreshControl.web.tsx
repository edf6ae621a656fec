import { type ReactNode, useEffect, useRef, useState } from 'react';
import { ActivityIndicator, type RefreshControlProps, StyleSheet, View } from 'react-native';

/** How far a finger must pull, and how far the content follows at most, in points. */
const ENOUGH = 64;
const FURTHEST = 96;

/** The part of the page that is scrolled, seen from where the finger is. */
function isAtTop(from: EventTarget | null, end: HTMLElement) {
  for (let place = from as HTMLElement | null; place && place !== end; place = place.parentElement)
    if (place.scrollTop > 0) return false;
  return true;
}

/**
 * Pull to refresh, which react-native-web leaves out. Like a phone's control it is given to a list or scroll view, which
 * puts itself inside.
 */
export function RefreshControl({
  refreshing,
  onRefresh,
  enabled = true,
  style,
  tintColor,
  colors,
  children,
}: RefreshControlProps & { children?: ReactNode }) {
  const place = useRef<View>(null);
  const [pulled, setPulled] = useState(0);
  const refresh = useRef(onRefresh);
  refresh.current = onRefresh;

  useEffect(() => {
    const element = place.current as unknown as HTMLElement;
    if (!enabled || !refresh.current) return;
    let start: number | undefined;
    let way = 0;
    const begin = (event: TouchEvent) => {
      start = isAtTop(event.target, element) ? event.touches[0]?.clientY : undefined;
    };
    const move = (event: TouchEvent) => {
      const now = event.touches[0]?.clientY;
      if (start === undefined || now === undefined) return;
      way = Math.min(FURTHEST, Math.max(0, (now - start) / 2));
      if (way > 0 && event.cancelable) event.preventDefault(); // else the browser reloads the whole page
      setPulled(way);
    };
    const end = () => {
      if (way >= ENOUGH) refresh.current?.();
      way = 0;
      setPulled(0);
    };
    element.addEventListener('touchstart', begin, { passive: true });
    element.addEventListener('touchmove', move, { passive: false });
    element.addEventListener('touchend', end);
    element.addEventListener('touchcancel', end);
    return () => {
      element.removeEventListener('touchstart', begin);
      element.removeEventListener('touchmove', move);
      element.removeEventListener('touchend', end);
      element.removeEventListener('touchcancel', end);
    };
  }, [enabled]);

  const height = refreshing ? ENOUGH : pulled;
  return (
    <View ref={place} style={[styles.place, style]}>
      {height > 0 && (
        <View style={[styles.spinner, { height }]}>
          <ActivityIndicator
            animating={refreshing || pulled >= ENOUGH}
            hidesWhenStopped={false}
            color={tintColor ?? colors?.[0] ?? '#8442A6'}
          />
        </View>
      )}
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  place: { flex: 1 },
  spinner: { alignItems: 'center', justifyContent: 'center', overflow: 'hidden' },
});
