import { Pressable, type PressableProps, StyleSheet } from 'react-native';
import { translate } from '@/i18n/translate';
import { browserPage } from '@/platform/browserPage';
import { isNativeApp } from '@/platform/target';
import { COLORS } from '../kit/config/colors';
import { VText } from '../kit/VText';

/** The first stop of the keyboard, and seen only then: past everything that stands on each page, to the element `to`. */
export const SkipLink = ({ to }: { to: string }) =>
  isNativeApp ? null : (
    <Pressable
      role="link"
      // Without an address Enter would not press it. The address bar stays as it is.
      {...({ href: `#${to}` } as PressableProps)}
      onPress={event => {
        event.preventDefault();
        browserPage.focus(to);
      }}
      style={({ focused }: { pressed: boolean; focused?: boolean }) => [styles.link, !focused && styles.unseen]}
    >
      <VText bold color="primaryA">
        {translate('ui_skip_to_content')}
      </VText>
    </Pressable>
  );

const styles = StyleSheet.create({
  link: {
    position: 'fixed' as 'absolute',
    top: 8,
    left: 8,
    zIndex: 30,
    minHeight: 44,
    justifyContent: 'center',
    paddingHorizontal: 16,
    borderRadius: 4,
    backgroundColor: COLORS.white,
  },
  unseen: { opacity: 0, pointerEvents: 'none' },
});
