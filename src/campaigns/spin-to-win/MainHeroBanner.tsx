/*
 * Draws the campaign's opening banner: a headline, a sentence and the community link, together
 * with a picture. The screen's width decides the layout, the size of the headline and which of two
 * pictures is used.
 */
import { StyleSheet, View } from 'react-native';
import { Banner } from '@/ui/atoms/Banner';
import { VImage } from '@/ui/components/VImage';
import { useLgScreen } from '@/ui/kit/config/screens';
import { VText } from '@/ui/kit/VText';
import { CommunityLink } from './CommunityLink';

export function MainHeroBanner() {
  // On narrow screens the picture comes first, above the words; on wide ones it follows them in
  // the row.
  const isWide = useLgScreen();
  return (
    <Banner bgColor="violet1000">
      <View style={isWide ? styles.row : styles.column}>
        {!isWide && <VImage src="/spin-to-win/banner-hero-mobile.png" height={200} lazyload={false} />}
        <View style={styles.words}>
          <VText bold transform="uppercase" color="white" size={isWide ? 40 : 32}>
            Spin to win
          </VText>
          <VText color="white">Need ZAR asap? Swap your crypto directly to ZAR within 2 seconds.</VText>
          <CommunityLink />
        </View>
        {isWide && <VImage src="/spin-to-win/banner-hero-desktop.png" width={584} height={340} lazyload={false} />}
      </View>
    </Banner>
  );
}

/**
 * The words may shrink, which leaves the wide picture its fixed 584 points.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 24 },
  column: { gap: 24 },
  words: { flexShrink: 1, alignItems: 'flex-start', gap: 24 },
});
