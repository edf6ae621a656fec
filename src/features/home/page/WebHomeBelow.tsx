/*
 * Lines up the lower part of the website's front page: products, the country's main banner,
 * reviews, community and a last invitation to trade. It asks for the product widgets itself once
 * it is mounted.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useServerEnv } from '@/core/env';
import { Container } from '@/ui/base/Container';
import { useLgScreen } from '@/ui/kit/config/screens';
import MainBanner from '../banners/main-banner';
import { CommunitySocialSection, CommunityStatisticsSection } from '../sections/community';
import { HomePublicReview } from '../sections/reviews';
import { StartTradingSection } from '../sections/start-trading';
import { useProductWidget } from '../widgets';
import { Products } from './Products';
import { HomeBanner, HomePostsSection } from './sections';

/** What the website's front page tells whoever reads on below the prices. */
export function WebHomeBelow() {
  // On a wide screen WebHomeView has already shown the banner and the posts higher up. Without
  // this check they would appear twice.
  const isWide = useLgScreen();
  const { fetchProductWidget } = useProductWidget();
  // Fetches once per mount. React takes whatever fetchProductWidget returns for a clean-up, so it
  // must not begin to return a promise.
  useEffect(fetchProductWidget, []);
  return (
    <View style={styles.page}>
      <Products />
      <Container>
        <MainBanner countryCode={useServerEnv('current_country', '')} />
      </Container>
      {!isWide && <HomeBanner />}
      {!isWide && (
        <Container>
          <HomePostsSection />
        </Container>
      )}
      <HomePublicReview />
      <CommunityStatisticsSection />
      <CommunitySocialSection />
      <StartTradingSection />
    </View>
  );
}

const styles = StyleSheet.create({ page: { paddingTop: 24 } });
