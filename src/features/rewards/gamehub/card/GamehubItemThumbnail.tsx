/*
 * Draws a game's cover in a centred frame that fills the width it is given, up to 496 on large
 * screens and 400 on others.
 */
import { StyleSheet, View } from 'react-native';
import { VImage } from '@/ui/classic/VImage';

interface Props {
  coverImageUrl: string;
  lazyLoad?: boolean;
  isLgScreen: boolean;
}

/** The cover, cut at its foot. */
export const GamehubItemThumbnail = ({ coverImageUrl, lazyLoad, isLgScreen }: Props) => (
  <View style={[styles.frame, { maxWidth: isLgScreen ? 496 : 400 }]}>
    <VImage src={coverImageUrl} lazyload={lazyLoad} height={278} resizeMode="cover" />
  </View>
);

/**
 * The image is 278 high and the frame at most 246, so overflow hides the last 32.
 */
const styles = StyleSheet.create({
  frame: { alignSelf: 'center', width: '100%', maxHeight: 246, overflow: 'hidden', borderRadius: 4 },
});
