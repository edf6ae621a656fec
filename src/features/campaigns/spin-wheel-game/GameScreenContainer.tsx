/*
 * Lays the game's content over a picture of the sky, inside a guard that renders it only for users
 * who have the feature.
 */
import type { ReactNode } from 'react';
import { ImageBackground } from 'react-native';
import { DIMENS } from '@/navigation/phone/dimensions';
import { addDomainIfEligible } from '@/ui/base/pictureAddress';
import { COLORS } from '@/ui/kit/config/colors';
import { SpinWheelFeatureToggleGuard } from './SpinWheelFeatureToggleGuard';
import { StyleSheet } from './scaledStyles';

/** The night sky behind the game. */
export const GameScreenContainer = ({ children }: { children: ReactNode }) => (
  <SpinWheelFeatureToggleGuard>
    <ImageBackground
      source={{ uri: addDomainIfEligible('/spin-wheel/star-background.png') }}
      style={[size, styles.sky]}
    >
      {children}
    </ImageBackground>
  </SpinWheelFeatureToggleGuard>
);

/**
 * Kept out of the scaling style sheet below, as these are already the screen's own measures: a
 * width of 414 would become 457.1 there.
 */
const size = { width: DIMENS.CONTENT_WIDTH, height: DIMENS.CONTENT_HEIGHT };
/**
 * The colour shows until the picture has loaded.
 */
const styles = StyleSheet.create({ sky: { flexGrow: 1, backgroundColor: COLORS.violet1000 } });
