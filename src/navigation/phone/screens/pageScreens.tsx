import type { RouteState } from '../../routes';
import { RouterScreen } from './RouterScreen';
import type { RouteProps } from './records';

/** A screen for one page, above the tab bar. It shows the page also when its stack opens by itself, without a route. */
const screenOf = (routerID: RouteState, pageParams = {}) =>
  function OwnScreen({ route, ...props }: RouteProps) {
    const params = { routerID, match: { params: pageParams }, hasBottomTab: true, ...route.params };
    return <RouterScreen {...props} route={{ ...route, params }} />;
  };

export const LaunchpadScreen = screenOf('root.artuvo.projects');

export const DashboardMlmScreen = screenOf('root.mlm');
export const MlmTrainingCourseDetailScreen = screenOf('root.mlmTrainingCourseDetail');
export const MlmTrainingLessonDetailScreen = screenOf('root.mlmTrainingLessonDetail');
export const MlmCreditProgramScreen = screenOf('root.mlm', { group: 'credits' });
export const MlmCreditProgramDetailScreen = screenOf('root.mlmCreditProgramDetail');
export const MlmCreditProgramSwapScreen = screenOf('root.mlmCreditProgramSwap');
