/*
 * Frames a campaign's wheel with a title, a subtitle and a link to the rewards. In the native app
 * just a picture stands here, and pressing it calls the caller's navigation; elsewhere the wheel
 * itself is drawn, with its options, gift and callbacks taken straight from the props. No state is
 * kept here.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import { translate } from '@/i18n';
import { isNativeApp } from '@/platform/target';
import { VImage } from '@/ui/classic/VImage';
import { VText } from '@/ui/kit/VText';
import { VImageBackground } from '@/ui/shared/VImageBackground';
import { type OptionSpinWheel, Wheel } from './wheel/Wheel';

interface Props {
  optionSpinWheel: OptionSpinWheel;
  giftSelected?: number;
  hasTurn?: boolean;
  isLgScreen: boolean;
  /**
   * Reached only through the drawn wheel, so in the native app neither this nor the win callback
   * is called from here.
   */
  onStartSpin(): void;
  onSuccessSpinWheel(): void;
  /** On phones the wheel has a page of its own. */
  onOpenSpinWheel(): void;
  onOpenToRewards(): void;
}

/** The part of a campaign's page where its wheel stands. */
export function WheelOfSpinner({ optionSpinWheel, isLgScreen, onOpenToRewards, onOpenSpinWheel, ...spin }: Props) {
  // Shared by title and subtitle. `as const` keeps values such as `'center'` from widening to
  // plain strings when they are spread as props.
  const title = { bold: true, align: 'center', color: 'white', size: isLgScreen ? 40 : 32 } as const;
  return (
    <VImageBackground source="/spin-to-win/bg-banner-wheel.png">
      <View style={styles.section}>
        <VText heading={2} {...title}>
          {translate('wheel_title')}
        </VText>
        <VText {...title}>{translate('wheel_subtitle')}</VText>
        <VText underline color="white" pressRole="button" onPress={onOpenToRewards}>
          {translate('spin_rewards_how')}
        </VText>
        {isNativeApp ? (
          <Pressable
            role="button"
            aria-label={translate('wheel_title')}
            onPress={onOpenSpinWheel}
            style={styles.banner}
          >
            <VImage src="/spin-to-win/banner-wheel.png" height={200} borderRadius={4} />
          </Pressable>
        ) : (
          <Wheel
            {...optionSpinWheel}
            hasTurn={spin.hasTurn}
            giftSelected={spin.giftSelected}
            onStart={spin.onStartSpin}
            onWin={spin.onSuccessSpinWheel}
          />
        )}
      </View>
    </VImageBackground>
  );
}

/**
 * `section` centres its children, so the banner needs `stretch` to fill the width, up to 480.
 */
const styles = StyleSheet.create({
  section: { alignItems: 'center', gap: 16, padding: 24 },
  banner: { alignSelf: 'stretch', maxWidth: 480 },
});
