import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { translate } from '@/i18n';
import { useLgScreen } from '@/ui/kit/config/screens';
import { VText } from '@/ui/kit/VText';

/** A line of a notice. */
const LINE = 20;

/**
 * A long notice shows its beginning. Notices that take turns stand in one place, which is as high as the highest of them:
 * one long notice would leave a hole below all others.
 */
export function Folded({ children }: { children: ReactNode }) {
  const [height, setHeight] = useState(0);
  const [isOpen, setOpen] = useState(false);
  const short = useLgScreen() ? LINE : 2 * LINE;
  // One more line takes no more room than the button.
  const isLong = height > short + 24;
  return (
    <View>
      <View style={isLong && !isOpen && [styles.folded, { maxHeight: short }]}>
        <View onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}>{children}</View>
      </View>
      {isLong && !isOpen && (
        <VText bold color="primaryA" onPress={() => setOpen(true)} style={styles.more}>
          {translate('show_more')}
        </VText>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  folded: { overflow: 'hidden' },
  more: { alignSelf: 'flex-start', lineHeight: 24 },
});
