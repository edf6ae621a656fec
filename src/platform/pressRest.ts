import { DOUBLE_PRESS } from './doublePress';
import type { PressRest } from './pressRestRecord';

let readyAt = 0;
let isOnTabs = false;

export const { restPresses, restArea, tabArea }: PressRest = {
  restPresses() {
    if (!isOnTabs) readyAt = Date.now() + DOUBLE_PRESS;
  },
  // Asked before anything inside of it. Scrolling is the device's own part, and goes on.
  restArea: {
    onStartShouldSetResponderCapture() {
      if (Date.now() < readyAt) return true;
      isOnTabs = false;
      return false;
    },
  },
  tabArea: {
    onStartShouldSetResponderCapture() {
      isOnTabs = true;
      return false;
    },
  },
};
