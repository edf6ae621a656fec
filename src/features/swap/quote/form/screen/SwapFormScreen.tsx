/*
 * Puts the swap page together and decides where its parts stand. Hooks bring what the page's
 * address says into the form's state; the fields are drawn once that state is marked as loaded,
 * with a skeleton in their place until then. FormQuote draws nothing and works out the missing
 * amount beside them. Everything sits inside SwapCreateProvider, since the open orders and other
 * parts are reached through the refs it holds.
 */
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { useCurrentUser } from '@/core/session';
import type { RootState } from '@/core/store';
import { ProductBanner } from '@/features/rewards/product-banner';
import { loadWords, translate } from '@/i18n';
import type { PageProps } from '@/navigation';
import { PageHead } from '@/navigation/location/PageHead';
import { isNativeApp } from '@/platform/target';
import { Container } from '@/ui/base/Container';
import { UnseenHeading } from '@/ui/base/UnseenHeading';
import { Icon } from '@/ui/classic/Icon';
import { Button } from '@/ui/kit/Button';
import { useLgScreen } from '@/ui/kit/config/screens';
import { later } from '@/ui/shared/later';
import { PageWithNextStep, useHasNextStepBar } from '@/ui/shared/PageWithNextStep';
import { Skeleton } from '@/ui/shared/states/Skeleton';
import { OpeningOrderContainer } from '../../../orders/opening';
import { getCampaignCashbackEnabled } from '../../rules/switches';
import { useShowChart } from '../chart/useShowChart';
import { SwapMoreInfo } from '../explain/SwapMoreInfo';
import { FormQuote, selectSwapFormState, useNextUser, useSwapMarket } from '../state';
import { SwapCreateProvider, useSwapCreateOpenOrdersRef } from './createScreen';
import { SubmitSwapButtonContainer } from './SubmitSwapButtonContainer';
import { SwapFormView } from './SwapFormView';
import { useAddress } from './useAddress';

const PriceChart = later(async () => (await import('../chart/PriceChartContainer')).PriceChartContainer, null);

/**
 * The words are fetched along with the code, so the component is not handed over before its texts
 * are there; should either fail, so does the whole loading.
 */
const CashbackCampaigns = later(async () => {
  const [{ CashbackCampaigns }] = await Promise.all([
    import('@/features/rewards/cashback-campaigns'),
    loadWords('rewards'),
  ]);
  return CashbackCampaigns;
}, null);

/** One coin into another. */
export function SwapFormScreen({ match }: Pick<PageProps, 'match'>) {
  useSwapMarket();
  useAddress(match);
  useNextUser();
  const isLoaded = useSelector((state: RootState) => selectSwapFormState(state).loaded);
  const hasBar = useHasNextStepBar();
  // The hook stands before the && so that it runs on each render; a native app keeps the narrow
  // layout on a large screen too.
  const isWide = useLgScreen() && !isNativeApp;
  const user = useCurrentUser();
  // One button for two places: the bar where there is one, otherwise below the fields. Both places
  // test the same flag, so it never shows twice.
  const submit = <SubmitSwapButtonContainer />;
  return (
    <SwapCreateProvider>
      <FormQuote />
      <PageWithNextStep nextStep={hasBar && submit}>
        <Container testID="swap-page">
          {isNativeApp ? <UnseenHeading>{translate('swap')}</UnseenHeading> : <Head />}
          <View style={isWide ? styles.wide : styles.narrow}>
            <View style={isWide && styles.form}>
              {isLoaded ? <SwapFormView /> : <Skeleton rows={4} rowHeight={90} />}
              <SwapMoreInfo />
              {!hasBar && submit}
              {getCampaignCashbackEnabled(user) && <CashbackCampaigns />}
            </View>
            <OpenOrders isWide={isWide} />
          </View>
          <ProductBanner type="swap" />
        </Container>
      </PageWithNextStep>
      <PriceChart />
    </SwapCreateProvider>
  );
}

/**
 * A component of its own because the hook reads the context: SwapFormScreen renders the provider
 * and so stands outside of it, where the same call would throw.
 */
const OpenOrders = ({ isWide }: { isWide: boolean }) => (
  <View ref={useSwapCreateOpenOrdersRef()} style={isWide && styles.orders}>
    <OpeningOrderContainer />
  </View>
);

const Head = () => (
  <PageHead title={translate('swap')} note={translate('swap_page_note')} keepsTitles>
    <Button
      testID="open-chart"
      type="light"
      backgroundColor="white"
      borderColor="gray200"
      size="small"
      left={<Icon icon="chart" size={16} color="primaryA" />}
      title={translate('swap_price_chart')}
      onPress={useShowChart()}
    />
  </PageHead>
);

/**
 * In a wide row the form keeps 440 and the orders take the rest: of 1200, 1200 - 440 - 24 = 736.
 */
const styles = StyleSheet.create({
  narrow: { paddingTop: isNativeApp ? 12 : 0 },
  wide: { flexDirection: 'row', alignItems: 'flex-start', gap: 24 },
  form: { width: 440 },
  orders: { flex: 1 },
});
