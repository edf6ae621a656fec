import type { NavigationProp, ParamListBase } from '@react-navigation/native';
import type { ScreenParams } from '../screenParams';

/** What a navigator gives each of its screens. */
export interface RouteProps {
  navigation: NavigationProp<ParamListBase>;
  route: { key: string; name: string; params?: Partial<ScreenParams> };
}
