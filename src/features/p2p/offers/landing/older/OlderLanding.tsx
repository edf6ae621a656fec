/*
 * Composes the older landing page: side tabs over the quick trade panel, with the offer list
 * below. Market and quickTrade are made here once and passed down, while the typed amount lives
 * further down in P2pQuickTrade. Whether the address has a type decides if the rates are shown,
 * and together with the screen width it picks one of two layouts.
 */
import { StyleSheet, View } from 'react-native';
import { Container } from '@/ui/base/Container';
import { ContainerCompact } from '@/ui/classic/ContainerCompact';
import { COLORS } from '@/ui/kit/config/colors';
import { useLgScreen } from '@/ui/kit/config/screens';
import { useQuickTrade } from '../../best-offers/useQuickTrade';
import { useGeneration } from '../../offer-row/generation';
import { AdsRatesPanel } from '../ads-rates/AdsRatesPanel';
import { BlockOfferList } from '../BlockOfferList';
import { OfferTypeTab } from '../OfferTypeTab';
import { StickyViewWrapper } from '../StickyViewWrapper';
import { useMarket } from '../useMarket';
import { LandingBanner } from './LandingBanner';
import { P2pQuickTrade } from './P2pQuickTrade';

/**
 * The market as it was drawn before. Its front door greets with the prices of the coin; behind an address that says what
 * somebody wants the offers begin higher up.
 */
export function OlderLanding() {
  const market = useMarket();
  const quickTrade = useQuickTrade({ type: market.side, mode: market.coin });
  const isLgScreen = useLgScreen();
  const isClassic = useGeneration() === 'classic';
  // Any type in the address hides the rates, even a plain "buy"; market.side can't serve here, as
  // it is derived from the type.
  const adsRatesVisible = !market.type;

  const tabs = <OfferTypeTab offerType={market.side} onChange={market.setSide} />;
  // Built once and placed in either layout below. Its parents differ between the two, so React
  // mounts it anew when the layout flips, and hook state held beneath it starts over.
  const content = (
    <View style={styles.content}>
      {adsRatesVisible && <AdsRatesPanel coinCurrency={market.coin} />}
      <View>
        <StickyViewWrapper stickyView={tabs} adsRatesVisible={adsRatesVisible}>
          <P2pQuickTrade market={market} quickTrade={quickTrade} />
        </StickyViewWrapper>
      </View>
    </View>
  );
  // The banner needs both a large screen and visible rates. In all other cases the content stands
  // alone in the compact container.
  return (
    <>
      <View style={[styles.hero, isClassic && styles.dark]}>
        {isLgScreen && adsRatesVisible ? (
          <Container>
            <View style={styles.columns}>
              <View style={styles.column}>
                <LandingBanner />
              </View>
              <View style={styles.column}>{content}</View>
            </View>
          </Container>
        ) : (
          <ContainerCompact>{content}</ContainerCompact>
        )}
      </View>
      <BlockOfferList />
    </>
  );
}

const styles = StyleSheet.create({
  hero: { paddingVertical: 24, backgroundColor: COLORS.violettwo50 },
  dark: { backgroundColor: COLORS.violet1000 },
  columns: { flexDirection: 'row', alignItems: 'stretch', gap: 32 },
  column: { flex: 1, minWidth: 0 },
  content: { gap: 16 },
});
