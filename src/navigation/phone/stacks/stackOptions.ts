import { colorValue } from '@/ui/base/palette';
import { getDefaultStackScreenOptions } from '../defaultStackOptions';
import type { RouteProps } from '../screens/records';

type Given = { route: RouteProps['route'] };

/** Lists of cards stand out from a darker ground. */
export const onGray = (given: Given) => ({
  contentStyle: { backgroundColor: colorValue('gray-lightest') },
  ...getDefaultStackScreenOptions(given),
});

/** For pages that bring their own bar, or need the whole screen. */
export const withoutHeader = (given: Given) => ({ ...getDefaultStackScreenOptions(given), headerShown: false });
