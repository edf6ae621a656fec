import { AccessibilityInfo } from 'react-native';

let isReduced = false;
const follow = (next: boolean) => {
  isReduced = next;
};
void AccessibilityInfo.isReduceMotionEnabled().then(follow);
AccessibilityInfo.addEventListener('reduceMotionChanged', follow);

/** Whether things on the screen may move; people for whom that is too much switch it off in their device. */
export const isMotionWelcome = () => !isReduced;
