import { VCarousel } from '@/ui/classic/VCarousel';
import { Banner, type BannerProps } from './Banner';

/** The operator's pictures, one after another. */
export const Banners = ({ banners }: { banners: BannerProps[] }) => (
  <VCarousel testID="new-homepage-banner-section" autoplay interval={5000} controls={false} showAnimation={false}>
    {banners.map(banner => (
      <Banner key={banner.id} {...banner} />
    ))}
  </VCarousel>
);
