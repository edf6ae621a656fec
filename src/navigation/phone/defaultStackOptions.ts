import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import { COLORS } from '@/ui/kit/config/colors';

interface Given {
  route: { params?: { title?: string } | object };
}

/** The device's own font, as all other texts. */
export const HEADER_TITLE = { fontFamily: 'System', fontSize: 17, fontWeight: '600' } as const;

/** The header from which every feature stack starts. */
export const getDefaultStackScreenOptions = ({ route }: Given): NativeStackNavigationOptions => ({
  headerBackButtonDisplayMode: 'minimal',
  title: (route.params as { title?: string } | undefined)?.title || '',
  headerTintColor: COLORS.white,
  headerTitleAlign: 'center',
  headerTitleStyle: HEADER_TITLE,
  headerStyle: { backgroundColor: COLORS.violet1000 },
  headerShadowVisible: false,
});
