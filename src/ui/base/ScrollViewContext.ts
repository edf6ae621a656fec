import { createContext, type RefObject, useContext } from 'react';
import type { ScrollView } from 'react-native';

/** What scrolls a phone's screen. The website scrolls as a whole, and has none. */
export const ScrollViewContext = createContext<RefObject<ScrollView | null> | null>(null);

export const useScrollView = () => useContext(ScrollViewContext);
