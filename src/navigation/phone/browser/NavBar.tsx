/*
 * A bar with back on the left, close on the right and a title between them. It decides nothing
 * itself: both buttons call what the parent passes in. The space above is part of the bar's
 * padding, so its colour reaches up behind the status bar on iOS.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import { translate } from '@/i18n';
import { statusBarHeight } from '@/platform/bars';
import { isIos } from '@/platform/target';
import { Icon } from '@/ui/classic/Icon';
import { PlainText } from '@/ui/classic/PlainText';
import { COLORS } from '@/ui/kit/config/colors';

/** Keeps what lies at the top of the screen clear of the phone's status bar. */
export const ROOM_ABOVE = isIos ? statusBarHeight : 10;

interface Props {
  /**
   * When empty no text is drawn, but its box still fills the middle and keeps close at the right
   * edge.
   */
  title: string;
  /**
   * Separate from closing, so that the parent can step back within the page first.
   */
  onPressBack: () => void;
  onPressClose: () => void;
}

/** The bar above a page of the web. */
export const NavBar = ({ title, onPressBack, onPressClose }: Props) => (
  <View style={styles.bar}>
    <Pressable role="button" accessibilityLabel={translate('back')} onPress={onPressBack} style={styles.button}>
      <Icon icon="left-open" size={18} color="white" />
    </Pressable>
    <View style={styles.title}>
      {title !== '' && (
        <PlainText size={16} color="white" align="center" clampLines={1} style={styles.text}>
          {title}
        </PlainText>
      )}
    </View>
    <Pressable
      role="button"
      accessibilityLabel={translate('close')}
      onPress={onPressClose}
      style={[styles.button, styles.close]}
    >
      <Icon icon="close" size={18} color="white" />
    </Pressable>
  </View>
);

/**
 * An 18 high icon with 10 above and below makes 38, so it is minHeight that brings the buttons to
 * 44.
 */
const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingTop: ROOM_ABOVE,
    backgroundColor: COLORS.violet1000,
  },
  button: { minHeight: 44, justifyContent: 'center', paddingVertical: 10, paddingHorizontal: 16 },
  close: { marginRight: 2 },
  title: { flex: 1, paddingHorizontal: 10 },
  text: { fontWeight: '600' },
});
