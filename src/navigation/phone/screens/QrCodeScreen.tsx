/*
 * Shows the QR code page on a dark ground in the common frame, and tells it whether its screen is
 * in front.
 */
import { useIsFocused } from '@react-navigation/native';
import { StatusBar, StyleSheet } from 'react-native';
import { COLORS } from '@/ui/kit/config/colors';
import { QrCode } from '../../pages/qr-code/QrCode';
import { useRouteLocationFocused } from '../hooks';
import { PagePlace } from '../screens/PagePlace';
import type { RouteProps } from '../screens/records';
import { ScreenContainer } from '../screens/ScreenContainer';

/** The user's own code, and a reader for the codes of others. */
export function QrCodeScreen({ route }: RouteProps) {
  // A stack may open the screen without params, so all three can be undefined.
  const { location, locationType, testID } = route.params ?? {};
  // A stack keeps a covered screen mounted, so unmounting alone would not tell the page that it is
  // no longer in front.
  const isFocused = useIsFocused();
  useRouteLocationFocused(locationType);
  return (
    <ScreenContainer testID={testID} location={location} style={styles.dark}>
      <StatusBar animated barStyle="light-content" backgroundColor={COLORS.violet1000} />
      <PagePlace location={location}>
        <QrCode location={location} isFocused={isFocused} />
      </PagePlace>
    </ScreenContainer>
  );
}

/**
 * Replaces the frame's gray50, so the ground matches the status bar.
 */
const styles = StyleSheet.create({ dark: { backgroundColor: COLORS.violet1000 } });
