import { useEffect, useRef, useState } from 'react';
import { View } from 'react-native';
import { isNativeApp } from '@/platform/target';
import type { VLazyLoadProps } from './lazyLoadProps';

/** What the page scrolls in, when it isn't the window. */
const scrollContainer = () => {
  const id = (window as { SCROLL_CONTAINER_ID?: string }).SCROLL_CONTAINER_ID;
  return id ? document.getElementById(id) : null;
};

/** Draws its children only while they are in view, or with `once` from then on. */
export function VLazyLoad({ height, once, children }: VLazyLoadProps) {
  const place = useRef<View>(null);
  const [{ isShown, room }, setState] = useState({ isShown: isNativeApp, room: height });
  useEffect(() => {
    const node = place.current as unknown as HTMLElement | null;
    if (isNativeApp || !node) return;
    const observer = new IntersectionObserver(
      entries => {
        const { isIntersecting: isInView = false, boundingClientRect: area } = entries.at(-1) ?? {};
        // What goes leaves its room behind: the page must not jump.
        setState({ isShown: isInView, room: area?.height });
        if (isInView && once) observer.disconnect();
      },
      { root: scrollContainer(), rootMargin: '200px' },
    );
    observer.observe(node);
    return () => observer.disconnect();
  }, [once]);
  return (
    <View ref={place} style={!isShown && { minHeight: room }}>
      {isShown && children}
    </View>
  );
}
