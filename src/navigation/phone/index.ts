/** The phone's shell: names of its navigators and screens, the frame of a screen, and what screens read of the shell. */

export { addDomainIfEligible } from '@/ui/base/pictureAddress';
export { FocusedContext } from '../location/FocusedContext';
export { getDefaultStackScreenOptions } from './defaultStackOptions';
export { DIMENS } from './dimensions';
export { getWebGameUrl } from './getWebGameUrl';
export * from './hooks';
export { NavigatorName, ScreenName } from './names';
export { getCurrentRoute, resetNavigationState } from './navigationState';
export { onPressBack } from './onPressBack';
export { AppNavigatorRef, NavigatorRefMap } from './refs';
export type { ScreenParams } from './screenParams';
export { ScreenContainer } from './screens/ScreenContainer';
export { usePullToRefresh } from './screens/usePullToRefresh';
export { GiftCardContext } from './stacks/GiftCardNavigator';
export { tabBarBottomPadding, tabBarHeight } from './tab-bar/tabBarHeight';
