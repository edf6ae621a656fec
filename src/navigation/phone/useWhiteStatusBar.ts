import { useContext, useEffect } from 'react';
import { StatusBar } from 'react-native';
import { isAndroid } from '@/platform/target';
import { COLORS } from '@/ui/kit/config/colors';
import { FocusedContext } from '../location/FocusedContext';

function paint(words: 'dark-content' | 'light-content', ground: string) {
  StatusBar.setBarStyle(words);
  if (isAndroid) StatusBar.setBackgroundColor(ground);
}

/** For screens whose header is white: so is the phone's bar above it, for as long as the screen is in front. */
export function useWhiteStatusBar(isWhite = true) {
  const isInFront = useContext(FocusedContext);
  useEffect(() => {
    if (!isInFront || !isWhite) return;
    paint('dark-content', COLORS.white);
    return () => paint('light-content', COLORS.violet1000);
  }, [isInFront, isWhite]);
}
