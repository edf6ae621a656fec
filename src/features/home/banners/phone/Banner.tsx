/*
 * Draws one picture of the carousel with its position in the corner, and makes it a link when it
 * has an address.
 */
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

/** A picture, which says its words itself, and how many there are. */
export function Banner({ id, title, link, imageUrl, position }: BannerProps) {
  // Kept apart from the link, since it is drawn either bare or inside one. The title may hold
  // markup, so the alternative text takes it without tags.
  const picture = (
    <View testID={`new-homepage-banner-item-${id}`}>
      <VImage src={imageUrl} alt={plainTitle(title)} height={170} lazyload={false} />
      <View style={styles.position}>
        <VText type="l5" color="white" bold>
          {position}
        </VText>
      </View>
    </View>
  );
  // An empty link must stop here: `bannerAddress('')` would give
  // `?utm_source=homepage_mkt_banner`, an address without a page.
  if (!link) return picture;
  return (
    <ExternalLink href={bannerAddress(link)} variant="none" block>
      {picture}
    </ExternalLink>
  );
}

const styles = StyleSheet.create({
  position: {
    position: 'absolute',
    top: 12,
    right: 16,
    paddingHorizontal: 8,
    paddingVertical: 3,
    borderRadius: 11,
    backgroundColor: `${COLORS.text900}99`,
  },
});
