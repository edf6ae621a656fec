/*
 * Draws the header's menu button, or a spinner in its place while the user is still loading; a
 * press dispatches a navigation to the menu navigator. The hooks run before the early return, as
 * React needs the same hooks on every render.
 */
import { ActivityIndicator, StyleSheet } from 'react-native';
import { useDispatch } from 'react-redux';
import { NavigationActions } from '@/core/app-state/actions';
import { translate } from '@/i18n';
import { isTestEnv } from '@/platform/target';
import { SvgIcon } from '@/ui/base/SvgIcon';
import { useIsUserLoading, useTestingPublishedFeature } from '../hooks';
import { NavigatorName } from '../names';
import { HeaderButton } from './HeaderButton';

interface Props {
  isLandingPage?: boolean;
  color?: string;
}

/** Opens the menu. What it holds depends on the user, so it waits until the user is known. */
export function TopMenuButton({ isLandingPage = false, color }: Props) {
  const dispatch = useDispatch();
  const isLoading = useIsUserLoading();
  const isNewHome = useTestingPublishedFeature('new_home_page_mobile');
  // Flips the icon left to right; under test the style is left out.
  const side = isTestEnv ? undefined : styles.mirrored;
  if (isLoading) return <ActivityIndicator testID="top-menu-loader" color={color} style={[styles.place, side]} />;
  return (
    <HeaderButton
      testID="top-menu-button"
      label={translate('Menu')}
      onPress={() => dispatch(NavigationActions.navigate(NavigatorName.MENU_NAVIGATOR))}
      style={side}
    >
      <SvgIcon name={isNewHome || isLandingPage ? 'user-menu' : 'nav-icon-user'} width={24} height={24} color={color} />
    </HeaderButton>
  );
}

/**
 * The spinner's place is 44 by 44 like the target in HeaderButton, so the header does not shift
 * when one replaces the other.
 */
const styles = StyleSheet.create({ place: { width: 44, height: 44 }, mirrored: { transform: [{ scaleX: -1 }] } });
