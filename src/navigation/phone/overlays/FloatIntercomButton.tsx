/*
 * Draws a round button above the lower right corner of the screen, with the count from useSupport
 * as a badge. Whether it shows is decided outside, by what listenBubbles reports.
 */
import { useEffect, useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { listenBubbles } from '@/platform/supportMessenger';
import { Badge } from '@/ui/classic/Badge';
import { COLORS } from '@/ui/kit/config/colors';
import { Icon } from '@/ui/kit/Icon';
import { useSupport } from '../useSupport';

/** The way to the support team on screens whose header has none. */
export function FloatIntercomButton() {
  const { count, label, open } = useSupport();
  // Hidden until the first report comes in.
  const [isShown, setShown] = useState(false);
  // What listenBubbles returns becomes the effect's cleanup, which React runs on unmount.
  useEffect(() => listenBubbles(setShown), []);
  // Drawing nothing does not unmount the component, so it goes on listening and can come back.
  if (!isShown) return null;
  return (
    <Pressable role="button" accessibilityLabel={label} onPress={open} style={styles.bubble}>
      <View>
        <Badge size="sm" variant="danger" value={count}>
          <Icon name="intercom-white" color="white" />
        </Badge>
      </View>
    </Pressable>
  );
}

/**
 * The radius of 28 is half of the 56 by 56 size, which makes the circle.
 */
const styles = StyleSheet.create({
  bubble: {
    position: 'absolute',
    right: 16,
    bottom: 32,
    width: 56,
    height: 56,
    borderRadius: 28,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: COLORS.primaryA,
    boxShadow: '0 4px 16px rgba(39,19,58,0.24)',
  },
});
