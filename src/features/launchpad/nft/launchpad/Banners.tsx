import { View } from 'react-native';
import { VCarousel } from '@/ui/classic/VCarousel';
import { ArtuvoBannerItem } from './ArtuvoBannerItem';
import type { ArtuvoBanner } from './bannerList';

/** What we advertise, one picture after the other. */
export const Banners = ({ banners }: { banners: ArtuvoBanner[] }) => (
  <View style={{ width: '100%', maxWidth: 560, alignSelf: 'center' }}>
    <VCarousel
      testID="artuvo-banners"
      autoplay
      autoplayInterval={4000}
      showAnimation={false}
      controls={false}
      hasDot
      data={banners}
      handleRenderItem={({ item }) => <ArtuvoBannerItem key={item.src} banner={item} isMobile />}
    />
  </View>
);
