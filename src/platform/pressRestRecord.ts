import type { ViewProps } from 'react-native';

export interface PressRest {
  /**
   * Something else stands on the screen now. For a moment nothing there can be pressed: the second press of a double one
   * is not meant for it. Typing and scrolling go on, and so do tabs: what was pressed is still below the finger.
   */
  restPresses(): void;
  /** For the view that holds the app. */
  restArea: Pick<ViewProps, 'onStartShouldSetResponderCapture'>;
  /** For a bar of tabs, which stays while the pages change. */
  tabArea: Pick<ViewProps, 'onStartShouldSetResponderCapture'>;
}
