import { NavigationContext } from '@react-navigation/native';
import { useContext, useEffect, useRef } from 'react';

/** Calls back when somebody presses the tab of the screen that is open already. */
export function useTabPressedAgain(callback: () => void) {
  const navigation = useContext(NavigationContext);
  const latest = useRef(callback);
  latest.current = callback;
  useEffect(() => navigation?.addListener('tabPress' as never, () => latest.current()), [navigation]);
}
