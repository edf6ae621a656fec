/*
 * Shows four promotional pictures in a carousel that moves on by itself every 5000 ms, with an
 * indicator but no controls. The locale decides which pictures are used.
 */
import { useMemo } from 'react';
import { View } from 'react-native';
import { useServerEnv } from '@/core/env';
import { withComponentMemo } from '@/ui/base/withComponentMemo';
import { VImage } from '@/ui/classic/VImage';
import { Carousel } from '@/ui/kit/Carousel';

/**
 * Only the last two names carry the language; the first two pictures serve both. Ids count from 1,
 * so 'VIE' gives id 3 the path `/r2/Mirvalo-Swing-page-Vantorix-wallet-VIE.webp`.
 */
const slidesIn = (language: 'VIE' | 'EN') =>
  ['350-coins', 'download', `Vantorix-wallet-${language}`, `Security-layers-${language}`].map((name, at) => ({
    id: at + 1,
    img: `/r2/Mirvalo-Swing-page-${name}.webp`,
  }));

export const FundSlidesCarousel = withComponentMemo(() => {
  const locale = useServerEnv('locale');
  // Each locale other than 'vi' gets the English pictures. The memo keeps the same array between
  // renders until the locale changes.
  const slides = useMemo(() => slidesIn(locale === 'vi' ? 'VIE' : 'EN'), [locale]);
  return (
    <Carousel
      data={slides}
      autoPlay
      height={286}
      currentActiveSlide={1}
      intervalTime={5000}
      showIndicator
      showControl={false}
      renderItem={({ item: { id, img } }) => (
        <View key={id} style={{ alignItems: 'center' }}>
          <VImage src={img} width={311} height={254} resizeMode="contain" lazyload={false} />
        </View>
      )}
    />
  );
}, 'FundSlidesCarousel');
