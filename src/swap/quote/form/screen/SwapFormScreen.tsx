/*
 * Puts the swap page together: it starts the market feed, takes in the address and lays out the
 * form, the explanation and the submit button inside SwapCreateProvider. FormQuote stands beside
 * the page, so it is there before the form has loaded. The submit button has two possible places,
 * the bar for the next step or the foot of the form, and is in one of them at a time.
 */
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import type { RootState } from '@/core/store';
import { translate } from '@/i18n';
import type { PageProps } from '@/navigation';
import { isNativeApp } from '@/platform/target';
import { Container } from '@/ui/base/Container';
import { UnseenHeading } from '@/ui/base/UnseenHeading';
import { useLgScreen } from '@/ui/kit/config/screens';
import { VText } from '@/ui/kit/VText';
import { PageWithNextStep, useHasNextStepBar } from '@/ui/shared/PageWithNextStep';
import { Skeleton } from '@/ui/shared/states/Skeleton';
import { SwapMoreInfo } from '../explain/SwapMoreInfo';
import { FormQuote, selectSwapFormState } from '../state';
import { SwapCreateProvider } from './createScreen';
import { SubmitSwapButtonContainer } from './SubmitSwapButtonContainer';
import { SwapFormView } from './SwapFormView';
import { useAddress } from './useAddress';
import { useSwapMarket } from './useSwapMarket';

/** One coin into another. */
export function SwapFormScreen({ match }: Pick<PageProps, 'match'>) {
  useSwapMarket();
  useAddress(match);
  // Until this is true a skeleton stands in for the inputs, while the explanation and the button
  // are rendered already.
  const isLoaded = useSelector((state: RootState) => selectSwapFormState(state).loaded);
  const hasBar = useHasNextStepBar();
  // The hook stands first so that it is called on each render; a native app keeps the narrow
  // layout even on a large screen.
  const isWide = useLgScreen() && !isNativeApp;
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
            </View>
          </View>
        </Container>
      </PageWithNextStep>
    </SwapCreateProvider>
  );
}

/**
 * Drawn outside the native app only; there an unseen heading takes its place.
 */
const Head = () => (
  <View style={styles.head}>
    <VText type="d4" heading={1}>
      {translate('swap')}
    </VText>
    <VText type="l2" color="text500">
      {translate('swap_page_note')}
    </VText>
  </View>
);

const styles = StyleSheet.create({
  head: { paddingTop: 28, paddingBottom: 12 },
  narrow: { paddingTop: 12 },
  wide: { flexDirection: 'row', alignItems: 'flex-start', gap: 24, paddingTop: 12 },
  form: { width: 440 },
});
