/*
 * Shows the banner at the top of the Vietnamese landing, in one of two layouts chosen by screen
 * width. Both lay the words, the trust picture and the same start button over a background
 * picture, and pass onStart down untouched to that button.
 */
import { StyleSheet, View } from 'react-native';
import { Container } from '@/ui/base/Container';
import { PAGE_HEADING } from '@/ui/base/pageHeading';
import { withComponentMemo } from '@/ui/base/withComponentMemo';
import { VImage } from '@/ui/classic/VImage';
import { useLgScreen } from '@/ui/kit/config/screens';
import { LandingTitle } from '@/ui/kit/LandingTitle';
import { VText } from '@/ui/kit/VText';
import { CallToAction } from '../market/CallToAction';

interface Props {
  onStart(): void;
}

/**
 * The two layouts are different components, so crossing the width limit mounts the banner anew;
 * state kept inside either one would be lost.
 */
export const LandingBannerView = withComponentMemo(
  (props: Props) => (useLgScreen() ? <WideBanner {...props} /> : <NarrowBanner {...props} />),
  'LandingBannerView',
);

const LandingBannerActions = ({ onStart }: Props) => <CallToAction title="Bắt đầu giao dịch" onPress={onStart} />;

/**
 * The background's height of 640 gives the banner its height. The layer above it is positioned
 * absolutely and adds none, so taller content would run over the section below. The columns share
 * the width 7 to 5: a row of 1200 gives 700 to the words and 500 to the picture, which needs 490.
 */
const WideBanner = (props: Props) => (
  <View>
    <VImage src="/vn-market-background.png" height={640} lazyload={false} />
    <View style={[styles.over, { top: 120 }]}>
      <Container>
        <View style={styles.columns}>
          <View style={styles.words}>
            <LandingTitle color="white">{'Nơi bạn tin tưởng 100%\nkhi mua bán USDT'}</LandingTitle>
            <View style={styles.start}>
              <LandingBannerActions {...props} />
            </View>
          </View>
          <View style={styles.picture}>
            <VImage src="/vn-market-trust.png" width={490} height={367} lazyload={false} />
          </View>
        </View>
      </Container>
    </View>
  </View>
);

/**
 * The same layering in a single column, with 804 as the height that picture, heading and button
 * must fit into from 16 down.
 */
const NarrowBanner = (props: Props) => (
  <View>
    <VImage src="/vn-market-background-mobile.png" height={804} lazyload={false} />
    <View style={[styles.over, { top: 16 }]}>
      <Container>
        <View style={styles.column}>
          <VImage src="/vn-market-trust.png" height={257} resizeMode="contain" lazyload={false} />
          {/* In the app the header is the main heading. */}
          <VText type="h3" heading={PAGE_HEADING} color="white">
            Nơi bạn tin tưởng 100% khi mua bán USDT
          </VText>
          <LandingBannerActions {...props} />
        </View>
      </Container>
    </View>
  </View>
);

const styles = StyleSheet.create({
  over: { position: 'absolute', left: 0, right: 0 },
  columns: { flexDirection: 'row', alignItems: 'center' },
  words: { flex: 7, gap: 32 },
  start: { alignSelf: 'flex-start' },
  picture: { flex: 5, alignItems: 'center' },
  column: { gap: 24 },
});
