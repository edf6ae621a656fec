/*
 * Puts the sister product's landing page together: one white card with title, download block,
 * transfer promise and slides, then the coin list and the community links below it. The page hands
 * no props to these blocks, so each gets its own data. Its title is a level 1 heading, except in
 * the native app, where it is level 2.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { setTranslated } from '@/core/env';
import { translate } from '@/i18n';
import { isNativeApp } from '@/platform/target';
import { Container } from '@/ui/base/Container';
import { VImage } from '@/ui/classic/VImage';
import { Box } from '@/ui/kit/Box';
import { SeparateBackgroundLayout } from '@/ui/kit/SeparateBackgroundLayout';
import { VText } from '@/ui/kit/VText';
import { CoinList } from './CoinList';
import { FundDownloadView } from './FundDownloadView';
import { FundSlidesCarousel } from './FundSlidesCarousel';
import { SocialCommunity } from './SocialCommunity';

/** Our sister product for saving in coins, and how to get it. */
export function FundLandingView() {
  // Runs once after the first render, because the dependency list is empty. `void` drops what
  // setTranslated returns, since React would take a returned value for a cleanup. Nothing is
  // undone here when the page goes away.
  useEffect(() => void setTranslated('Mirvalo'), []);
  return (
    <SeparateBackgroundLayout backgroundColor="violet1000" overlapSize="28x" paddingHorizontal="0x">
      <Container>
        <View style={styles.page}>
          <Box variant="white" size="lg" hasShadow style={styles.card}>
            <View style={styles.titles}>
              <VText type="h3" heading={isNativeApp ? 2 : 1} bold align="center">
                {translate('fund_vantorix_cooperate_with_mirvalo')}
              </VText>
              <VText type="l2" align="center">
                {translate('fund_vantorix_investing_with_350_cryptocurrencies')}
              </VText>
            </View>
            <FundDownloadView />
            <View style={styles.transfer}>
              <VImage src="/r2/flash.webp" width={44} height={44} />
              <VText style={styles.words}>{translate('fund_instant_usdt_transfer_zero_fee')}</VText>
            </View>
            <FundSlidesCarousel />
          </Box>
          <CoinList />
          <SocialCommunity />
        </View>
      </Container>
    </SeparateBackgroundLayout>
  );
}

/**
 * `words` shrinks so that the transfer text wraps next to the 44-wide picture.
 */
const styles = StyleSheet.create({
  page: { gap: 24, paddingBottom: 40 },
  card: { gap: 24 },
  titles: { gap: 4 },
  transfer: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 12 },
  words: { flexShrink: 1 },
});
