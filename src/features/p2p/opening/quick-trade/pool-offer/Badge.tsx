import { useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { translate } from '@/i18n';
import { isMobileApp } from '@/platform/target';
import { ConfirmDialog } from '@/ui/classic/ConfirmDialog';
import { COLORS } from '@/ui/kit/config/colors';
import { useMdScreen } from '@/ui/kit/config/screens';
import { Icon } from '@/ui/kit/Icon';
import { VText } from '@/ui/kit/VText';

interface BadgeProps {
  icon: string;
  text: string;
  popupText: string;
  /** Keeps its text where there is little room, too. */
  noMinimise?: boolean;
}

/** A word about an offer that explains itself when it is pressed. The offer's own press is another one. */
export function Badge({ icon, text, popupText, noMinimise }: BadgeProps) {
  const [isOpened, setOpened] = useState(false);
  const isWide = useMdScreen();
  const isFull = noMinimise || (isWide && !isMobileApp);
  const close = () => setOpened(false);
  return (
    <>
      <Pressable
        role="button"
        aria-label={text}
        hitSlop={12}
        onPress={event => {
          event.stopPropagation();
          setOpened(true);
        }}
        style={[styles.badge, isFull && styles.panel]}
      >
        <Icon name={icon} size={20} color="primaryA" />
        {isFull && (
          <VText type="l3" color="primaryA">
            {text}
          </VText>
        )}
      </Pressable>
      {/* In a row that can be pressed, presses in the popup stay there. */}
      <View onStartShouldSetResponder={() => true}>
        <ConfirmDialog
          isOpened={isOpened}
          body={popupText}
          hideCancelButton
          buttonsAlignedRight
          confirmText={translate('close')}
          onConfirm={close}
          onClose={close}
        />
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  badge: { flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-start', gap: 4 },
  panel: {
    paddingHorizontal: 8,
    paddingVertical: 4,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: COLORS.primaryA,
    backgroundColor: COLORS.violet40,
  },
});
