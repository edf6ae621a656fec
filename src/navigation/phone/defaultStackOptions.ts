import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import { ColorPalette } from '@/core/app-state';

interface Given {
  route: { params?: { title?: string } | object };
}

/** The header from which every feature stack starts. */
export const getDefaultStackScreenOptions = ({ route }: Given): NativeStackNavigationOptions => ({
  headerBackButtonDisplayMode: 'minimal',
  title: (route.params as { title?: string } | undefined)?.title || '',
  headerTintColor: ColorPalette.WHITE,
  headerTitleAlign: 'center',
  headerStyle: { backgroundColor: ColorPalette.primaryDarkColor },
  headerShadowVisible: false,
});
