import { StyleSheet, View } from 'react-native';
import { VImage } from '@/ui/classic/VImage';
import { COLORS } from '@/ui/kit/config/colors';
import { VText } from '@/ui/kit/VText';
import { ExternalLink } from '@/ui/shared/ExternalLink';
import { bannerAddress } from '../getUrlWithUtmSource';
import type { BannerSlot } from '../records';
import { plainTitle } from '../slots';

export interface BannerProps extends Pick<BannerSlot, 'id' | 'title' | 'link' | 'imageUrl'> {
  /** "1/3" */
  position: string;
}

/** A picture with its caption. */
export function Banner({ id, title, link, imageUrl, position }: BannerProps) {
  const picture = (
    <View testID={`new-homepage-banner-item-${id}`}>
      <VImage src={imageUrl} height={170} lazyload={false} />
      <View style={styles.strip}>
        <VText type="l3" color="white" numberOfLines={1} style={styles.title}>
          {plainTitle(title)}
        </VText>
        <VText type="l3" color="white" bold>
          {position}
        </VText>
      </View>
    </View>
  );
  if (!link) return picture;
  return (
    <ExternalLink href={bannerAddress(link)} variant="none" block>
      {picture}
    </ExternalLink>
  );
}

const styles = StyleSheet.create({
  strip: {
    position: 'absolute',
    bottom: 0,
    left: 0,
    right: 0,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    height: 36,
    paddingHorizontal: 16,
    backgroundColor: `${COLORS.text900}99`,
  },
  title: { flex: 1 },
});
