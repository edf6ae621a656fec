/*
 * Lays out the coin's landing page as one column, from the dark head with solo mining and the
 * network's figures down to the app download. The hooks run once for the whole page, and the
 * sections are then placed without any data being handed to them; KovraAnalysis, for one, reads
 * its figures from the store. The journey and the reviews stand far down, so each is wrapped in a
 * lazy loader with a height of 400.
 */
import { StyleSheet, View } from 'react-native';
import BlockDownloadApp from '@/features/company/download-app';
import { PublicReviews } from '@/features/company/public-reviews';
import BannerContainer from '@/features/home/banners';
import { translate } from '@/i18n';
import type { PageProps } from '@/navigation';
import { isWeb } from '@/platform/target';
import { Container } from '@/ui/base/Container';
import { VLazyLoad } from '@/ui/classic/VLazyLoad';
import { COLORS } from '@/ui/kit/config/colors';
import { LandingTitle } from '@/ui/kit/LandingTitle';
import { VText } from '@/ui/kit/VText';
import { CryptoJourney } from './crypto-journey';
import { Band } from './landing/Band';
import { BlockInfo } from './landing/BlockInfo';
import { KovraAdvantages } from './landing/KovraAdvantages';
import { KovraAnalysis } from './landing/KovraAnalysis';
import { MineKovraGuides } from './landing/MineKovraGuides';
import { GroupMiningSection } from './rooms';
import { KovraSoloMining } from './solo/KovraSoloMining';
import { useMiningFigures } from './useMiningFigures';
import { useSharedPicture } from './useSharedPicture';
import { useWayToRooms } from './useWayToRooms';

/** The exchange's own coin: mining it comes first, then what it is. */
export function ChainCoinLandingView({ match }: Pick<PageProps, 'match'>) {
  // Nothing is taken from this hook or the next one: they are called for their effects alone.
  useMiningFigures();
  useSharedPicture();
  // The route parameter goes in, and the props that come out are spread on the View around
  // GroupMiningSection, not on the section itself.
  const rooms = useWayToRooms(match.params.is_mining_group);
  return (
    <View testID="chain-coin" style={styles.page}>
      <View style={styles.head}>
        <Container>
          <View style={styles.words}>
            {isWeb && <LandingTitle color="white">KOVRA</LandingTitle>}
            <VText type="l2" color="violet100">
              {translate('chain_coin_intro')}
            </VText>
          </View>
          <View style={styles.parts}>
            <KovraSoloMining />
            <KovraAnalysis />
          </View>
        </Container>
      </View>
      <View {...rooms}>
        <Container>
          <GroupMiningSection />
        </Container>
      </View>
      <MineKovraGuides />
      <Container>
        <BannerContainer />
      </Container>
      <KovraAdvantages />
      <VLazyLoad once height={400}>
        <CryptoJourney />
      </VLazyLoad>
      <BlockInfo />
      <VLazyLoad once height={400}>
        <Band title={translate('landing_reviews_title')} testID="block-press">
          <PublicReviews />
        </Band>
      </VLazyLoad>
      <BlockDownloadApp />
    </View>
  );
}

/**
 * The page's gap of 40 sets the distance between neighbouring sections, so a section such as Band
 * needs no outer margin.
 */
const styles = StyleSheet.create({
  page: { gap: 40, paddingBottom: 40 },
  head: { paddingVertical: 32, backgroundColor: COLORS.violet1000 },
  words: { gap: 4, marginBottom: 20 },
  parts: { gap: 24 },
});
