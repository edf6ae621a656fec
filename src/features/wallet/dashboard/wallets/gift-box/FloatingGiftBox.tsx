/*
 * Draws the gift box as a round-the-clock button over the page, which opens the link or, while
 * there is none, calls onReload to ask for the box again.
 */
import { StyleSheet, View } from 'react-native';
import { translate } from '@/i18n';
import { openURL } from '@/platform/openURL';
import { Box, Icon } from '@/ui/kit';

interface Props {
  link?: string;
  /**
   * Zero counts as not given, so both 0 and a missing value place the box at 110.
   */
  bottom?: number;
  onReload(): void;
}

/** Above the page, in reach of the thumb. */
export const FloatingGiftBox = ({ link, bottom, onReload }: Props) => (
  <View testID="gift-box" style={[styles.place, { bottom: bottom || 110 }]}>
    <Box
      hasShadow
      backgroundColor="primaryA"
      padding="2x"
      accessibilityLabel={translate('rewards')}
      onPress={() => (link ? openURL(link) : onReload())}
    >
      <Icon name="box" size={36} color="white" />
    </Box>
  </View>
);

const styles = StyleSheet.create({ place: { position: 'absolute', right: 20, zIndex: 1000 } });
