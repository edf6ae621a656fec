/*
 * Renders one banner slot as an image and, if the slot has a link, wraps it in an external link
 * whose address comes from bannerAddress. The image's alternative text is the title after
 * plainTitle.
 */
import { View } from 'react-native';
import { VImage } from '@/ui/classic/VImage';
import { ExternalLink } from '@/ui/shared/ExternalLink';
import { bannerAddress } from './getUrlWithUtmSource';
import type { BannerSlot } from './records';
import { plainTitle } from './slots';

interface Props {
  slot: BannerSlot;
  onFollow?(): void;
}

/** One picture, and the way to what it is about. */
export function BannerPicture({ slot: { title, link, imageUrl }, onFollow }: Props) {
  const picture = <VImage src={imageUrl} alt={plainTitle(title)} height="100%" lazyload={false} />;
  // Without a link there is nothing to press, so onFollow isn't called for such a picture.
  if (!link) return <View testID="banner">{picture}</View>;
  return (
    <ExternalLink testID="banner" href={bannerAddress(link)} variant="none" block onClick={onFollow}>
      {picture}
    </ExternalLink>
  );
}
