import { VImage } from '@/ui/classic/VImage';
import { RootLink } from '@/ui/shared/RootLink';
import { getCurrentLocaleArtuvo } from '../translator/getCurrentLocaleArtuvo';
import { useArtuvoTranslate } from '../translator/useArtuvoTranslate';
import type { ArtuvoBanner } from './bannerList';

interface Props {
  banner: ArtuvoBanner;
  /** The narrower form of the picture. */
  isMobile?: boolean;
}

/** A picture with words in it; whoever doesn't see it is told them. */
export const ArtuvoBannerItem = ({ banner: { index, to }, isMobile }: Props) => (
  <RootLink to={to} variant="none" block>
    <VImage
      src={`/artuvo-launchpad-banner-${index}-${getCurrentLocaleArtuvo()}${isMobile ? '-mobile' : ''}.png`}
      alt={useArtuvoTranslate()(`projects.banner.${index}`)}
      height={200}
      resizeMode="contain"
      lazyload={false}
    />
  </RootLink>
);
