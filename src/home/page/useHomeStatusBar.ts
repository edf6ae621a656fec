import { useContext, useEffect } from 'react';
import { StatusBar } from 'react-native';
import { isPublishedFeature } from '@/core/env';
import { useCurrentUser } from '@/core/session';
import { FocusedContext } from '@/navigation/location/FocusedContext';
import { isAndroid } from '@/platform/target';
import { COLORS } from '@/ui/kit/config/colors';

function paint(words: 'dark-content' | 'light-content', ground: string) {
  StatusBar.setBarStyle(words);
  if (isAndroid) StatusBar.setBackgroundColor(ground);
}

/** The header of this tab is white, and so is the phone's bar above it, for as long as the tab is in front. */
export function useHomeStatusBar() {
  const isInFront = useContext(FocusedContext);
  const isWhite = isPublishedFeature('new_home_page_mobile', useCurrentUser());
  useEffect(() => {
    if (!isInFront || !isWhite) return;
    paint('dark-content', COLORS.white);
    return () => paint('light-content', COLORS.violet1000);
  }, [isInFront, isWhite]);
}
