/*
 * Draws a clickable tile with a small subtitle above a bold title and a picture in the upper right
 * corner. Where a click leads is up to the caller, who passes the handler.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { Box } from '@/ui/classic/Box';
import { VImage } from '@/ui/classic/VImage';
import { VText } from '@/ui/kit/VText';

interface Props {
  /** Names a picture of the exchange. */
  icon: string;
  title: string;
  subtitle: string;
  onClick(): void;
  testID: string;
}

export const PromotedFeatureBox = memo(({ icon, title, subtitle, onClick, testID }: Props) => (
  <Box testID={testID} size="sm" variant="violet40" noBorder onClick={onClick} flexGrow={1}>
    <View style={styles.words}>
      <VText size={10} color="text600">
        {subtitle}
      </VText>
      <VText size={13} bold>
        {title}
      </VText>
    </View>
    <View style={styles.picture}>
      <VImage src={`/${icon}.webp`} width={36} height={36} lazyload={false} />
    </View>
  </Box>
));

/**
 * The picture is taken out of the flow, so the words must leave room themselves: 36 of width and 8
 * from the edge make the 44 of padding.
 */
const styles = StyleSheet.create({
  words: { minHeight: 36, paddingRight: 44, gap: 2 },
  picture: { position: 'absolute', top: 4, right: 8 },
});
