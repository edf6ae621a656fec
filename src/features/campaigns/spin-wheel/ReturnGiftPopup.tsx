/*
 * Shows the won gift in a dialog over the whole screen, with its terms and one button. Whether it
 * is open and which gift it names come from the caller, while the next condition is read from the
 * store and picks the button's words. The dimmed area and the layer's back action both lead to the
 * close callback; the button leads to `onUnlockGift`.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { translate } from '@/i18n';
import { ScreenLayer } from '@/platform/ScreenLayer';
import { VImage } from '@/ui/classic/VImage';
import { Button } from '@/ui/kit/Button';
import { COLORS } from '@/ui/kit/config/colors';
import { VText } from '@/ui/kit/VText';
import { GiftTerms } from './GiftTerms';
import { selectNextCondition } from './slice';

interface Props {
  isOpenGiftResult: boolean;
  giftName?: string;
  isLgScreen?: boolean;
  /**
   * Called whether or not a condition is still unmet; only the words on the button differ.
   */
  onUnlockGift(): void;
  onClosePopup?: () => void;
}

/** Names the gift that the wheel has stopped on. */
export function ReturnGiftPopup({ isOpenGiftResult, giftName = '', isLgScreen, onUnlockGift, onClosePopup }: Props) {
  // Read before the early return, since hooks must run on every render. A value of `kyc` would
  // give the key `wheel_next_kyc`; with none, the button speaks of unlocking now.
  const next = useSelector(selectNextCondition);
  if (!isOpenGiftResult) return null;
  return (
    <ScreenLayer onBack={onClosePopup}>
      <Pressable aria-hidden tabIndex={-1} onPress={onClosePopup} style={[styles.fill, styles.outside]} />
      <View pointerEvents="box-none" style={styles.middle}>
        <View pointerEvents="none" style={styles.behind}>
          <VImage src="/solvira-visual/bg-result.png" width={isLgScreen ? '80%' : '100%'} resizeMode="contain" />
        </View>
        <View
          role="dialog"
          aria-modal
          aria-label={translate('solvira_win_gift_title')}
          tabIndex={-1}
          style={styles.card}
        >
          <VImage src="/solvira-visual/logo-zorv.png" width={150} height={32} resizeMode="contain" />
          <VText type="h5">{translate('solvira_win_gift_title')}</VText>
          <VText testID="wheel-gift" bold size={32} color="text900">
            {giftName}
          </VText>
          <GiftTerms />
          <Button
            fullWidth
            title={translate(next ? `wheel_next_${next}` : 'solvira_unlock_reward_now')}
            onPress={onUnlockGift}
          />
        </View>
      </View>
    </ScreenLayer>
  );
}

/**
 * `middle` covers the dimmed area, so its `box-none` in the markup is what lets presses beside the
 * card through to close the popup.
 */
const styles = StyleSheet.create({
  fill: { position: 'absolute', inset: 0 },
  outside: { backgroundColor: 'rgba(39, 19, 58, 0.6)', cursor: 'auto' },
  middle: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  behind: { position: 'absolute', inset: 0, alignItems: 'center', justifyContent: 'center' },
  card: {
    alignItems: 'center',
    gap: 16,
    width: 306,
    padding: 24,
    borderRadius: 8,
    backgroundColor: COLORS.white,
    outlineStyle: 'none' as 'solid', // the focus is on it only for screen readers
  },
});
