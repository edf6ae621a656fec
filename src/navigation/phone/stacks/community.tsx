/*
 * Builds the stacks for referrals, learning, games and rewards, each as one component made when
 * the module loads. Every entry pairs a route name with a title key and page hints; featureStack
 * translates the key at render and passes the hints on as the route's first params. A screen that
 * names no component is drawn by RouterScreen.
 */
import { ScreenName as S } from '../names';
import { GameInAppScreen } from '../screens/GameInAppScreen';
import {
  DashboardMlmScreen,
  MlmCreditProgramDetailScreen,
  MlmCreditProgramScreen,
  MlmCreditProgramSwapScreen,
  MlmTrainingCourseDetailScreen,
  MlmTrainingLessonDetailScreen,
} from '../screens/pageScreens';
import { featureStack } from './featureStack';
import { withoutHeader } from './stackOptions';
import { useReferralHelp } from './useReferralHelp';

/**
 * What useReferralHelp returns is spread last over the shared options, so it wins on all three
 * screens.
 */
export const ReferralProgramNavigator = featureStack({
  useOptions: useReferralHelp,
  screens: [
    { name: S.REFERRAL_PROGRAM_SCREEN, title: 'referral_program' },
    { name: S.REFERRAL_LINKS_LIST, title: 'referrer_link_referral_links_list' },
    { name: S.FRIENDS_AND_EARNING_LIST, title: 'referral_friend_list', pullToRefresh: true },
  ],
});

/**
 * Screens without a title key get no title param from here.
 */
export const MlmNavigator = featureStack({
  screens: [
    { name: S.DASHBOARD_MLM_SCREEN, title: 'learn_and_earn_menu', component: DashboardMlmScreen },
    { name: S.MLM_TRAINING_COURSE_DETAIL_SCREEN, component: MlmTrainingCourseDetailScreen },
    { name: S.MLM_TRAINING_LESSON_DETAIL_SCREEN, component: MlmTrainingLessonDetailScreen },
    { name: S.MLM_TRAINING_CONGRATS, title: 'learn_and_earn_menu' },
    { name: S.MLM_CHAT_SCREEN, title: 'chat' },
    { name: S.MLM_CREDIT_PROGRAM_SCREEN, component: MlmCreditProgramScreen },
    { name: S.MLM_CREDIT_PROGRAM_DETAIL_SCREEN, component: MlmCreditProgramDetailScreen },
    { name: S.MLM_CREDIT_PROGRAM_SWAP_SCREEN, component: MlmCreditProgramSwapScreen },
  ],
});

/**
 * The preview's title goes into the header options, not the params, so it is looked up again on
 * each render of the stack.
 */
export const GamehubNavigator = featureStack({
  screens: [
    { name: S.GAMEHUB_ITEMS_SCREEN, title: 'gamehub', locationType: 'root.gamehub', hasBottomTab: true },
    { name: S.GAMEHUB_ITEM_PREVIEW_SCREEN, liveTitle: 'gamehub' },
  ],
});

export const RewardCenterNavigator = featureStack({
  screens: [
    {
      name: S.REWARD_CENTER_ITEMS_SCREEN,
      title: 'reward_center',
      locationType: 'root.rewardCenter',
      pullToRefresh: true,
    },
  ],
});

/**
 * The header is switched off for the whole stack, its other defaults stay.
 */
export const SpinWheelNavigator = featureStack({
  options: withoutHeader,
  screens: [{ name: S.SPIN_WHEEL_MAIN_SCREEN, locationType: 'root.spinWheel.home' }],
});

export const GameInAppNavigator = featureStack({
  options: withoutHeader,
  screens: [{ name: S.GAME_IN_APP_SCREEN, locationType: 'root.gameInApp.home', component: GameInAppScreen }],
});
