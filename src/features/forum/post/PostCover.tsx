/*
 * Draws a post's cover, taller on wide screens.
 */
import { View } from 'react-native';
import { useIsWiderThan } from '@/ui/base/breakpoints';
import { VImage } from '@/ui/classic/VImage';

/** The picture above a post. */
export function PostCover({ address }: { address: string }) {
  const isWide = useIsWiderThan('md');
  // Without an address the margins go too, so no gap is left above the text.
  if (!address) return null;
  return (
    <View style={{ marginVertical: 16 }}>
      <VImage src={address} height={isWide ? 280 : 180} borderRadius={4} lazyload={false} />
    </View>
  );
}
