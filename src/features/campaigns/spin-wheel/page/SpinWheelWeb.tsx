import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { translate } from '@/i18n';
import { ScreenLayer } from '@/platform/ScreenLayer';
import { Button } from '@/ui/kit/Button';
import { COLORS } from '@/ui/kit/config/colors';
import { ReturnGiftPopup } from '../ReturnGiftPopup';
import { type OptionSpinWheel, Wheel } from '../wheel/Wheel';

interface Props {
  optionSpinWheel: OptionSpinWheel;
  hasTurn?: boolean;
  giftSelected?: number;
  giftName?: string;
  isOpenGiftResult: boolean;
  /** The page shows through. */
  isShowOverlay?: boolean;
  handleStart(): void;
  handleWin(): void;
  onUnlockGift(): void;
  /** Without it there is nothing behind the wheel to go back to. */
  onClose?: () => void;
}

/** The wheel over the whole page; then, in its place, what it has brought. */
export const SpinWheelWeb = memo(function SpinWheelWeb({ isOpenGiftResult, giftName = '', ...props }: Props) {
  const { optionSpinWheel, hasTurn, giftSelected, isShowOverlay, handleStart, handleWin, onClose } = props;
  if (isOpenGiftResult)
    return <ReturnGiftPopup {...{ isOpenGiftResult, giftName }} onUnlockGift={props.onUnlockGift} />;
  return (
    <ScreenLayer onBack={onClose}>
      <View style={[styles.layer, isShowOverlay ? styles.dimmed : styles.white]}>
        <View role="dialog" aria-modal aria-label={translate('wheel_title')} tabIndex={-1} style={styles.dialog}>
          <Wheel {...optionSpinWheel} {...{ hasTurn, giftSelected }} onStart={handleStart} onWin={handleWin} />
          {onClose && (
            <Button type="text" titleProps={{ color: 'white' }} title={translate('close')} onPress={onClose} />
          )}
        </View>
      </View>
    </ScreenLayer>
  );
});

const styles = StyleSheet.create({
  layer: { flex: 1, alignItems: 'center', justifyContent: 'center', overflow: 'hidden' },
  dialog: { outlineStyle: 'none' as 'solid' }, // the focus is on it only for screen readers
  dimmed: { backgroundColor: 'rgba(0, 0, 0, 0.4)' },
  white: { backgroundColor: COLORS.white },
});
