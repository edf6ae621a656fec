import type { ScrollView, View } from 'react-native';
import { movement } from '@/platform/movement';
import { isWeb } from '@/platform/target';
import { useScrollView } from './ScrollViewContext';
import { scrollIntoView } from './scrollIntoView';

/** React Native has this method, but its types leave it out. */
type Scroller = ScrollView & { getInnerViewRef(): View | null };

/** Brings a part of a long page into sight. */
export function useScrollTo() {
  const scrollView = useScrollView();
  return (place: View | null) => {
    if (isWeb) return scrollIntoView(place);
    const scroller = scrollView?.current as Scroller | null | undefined;
    const content = scroller?.getInnerViewRef();
    if (content) place?.measureLayout(content, (_, y) => scroller?.scrollTo({ y, animated: movement(1) > 0 }));
  };
}
