/*
 * Lays out the form and decides whether it can be submitted. The fields share their values through
 * Formik's context, and a press on the button validates them before the submit handler of
 * `InvestmentForm` gets them. The coin must be open for investment and have a price before the
 * button is ready.
 */
import { useFormikContext } from 'formik';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { translate } from '@/i18n';
import { isNativeApp } from '@/platform/target';
import { Container } from '@/ui/base/Container';
import { AlertSection } from '@/ui/kit/AlertSection';
import { Button } from '@/ui/kit/Button';
import { Card } from '@/ui/kit/Card';
import { useLgScreen } from '@/ui/kit/config/screens';
import { later } from '@/ui/shared/later';
import { PageWithNextStep, useHasNextStepBar } from '@/ui/shared/PageWithNextStep';
import { isInvestmentRestricted, selectAltcoinListMap } from '../../coins';
import { useAccumulatedPriceLadder } from '../../useAccumulatedPriceLadder';
import { AltcoinSelectorDialog } from '../AltcoinSelectorDialog';
import { AmountFields } from './AmountFields';
import type { InvestmentValues } from './calculations';
import { FormTitle } from './FormTitle';
import { InvestmentFacts } from './InvestmentFacts';
import { LeverageChoice } from './LeverageChoice';

/**
 * Imported on demand, so the form need not wait for the code of the articles.
 */
const CoinArticles = later(async () => (await import('../../articles')).default, null);

/** The form, and what others write about coins beside or below it. */
export function InvestmentFormView({ counterCoin }: { counterCoin: string }) {
  const { values, setValues, submitForm } = useFormikContext<InvestmentValues>();
  const isOpen = useIsOpen(values.baseCoin);
  // The ladder is null while there is no price, and then the other amount cannot be derived
  // either.
  const isPriced = useAccumulatedPriceLadder(values.baseCoin + counterCoin) !== null;
  const hasBar = useHasNextStepBar();
  // Native apps keep the single column even on a large screen.
  const isWide = useLgScreen() && !isNativeApp;
  // Built once and placed either in the bar or in the card, depending on `hasBar`. A closed coin
  // shows it disabled and never loading, as waiting for a price would not help.
  const submit = (
    <Button
      testID="invest-submit"
      takesEnter
      fullWidth
      title={translate('start_investment')}
      disabled={!isOpen}
      loading={isOpen && !isPriced}
      onPress={() => void submitForm()}
    />
  );
  return (
    <PageWithNextStep nextStep={hasBar && submit}>
      <Container testID="investment-create">
        <FormTitle />
        <View style={[styles.page, isWide && styles.wide]}>
          <View style={isWide && styles.form}>
            <Card style={styles.card}>
              {!isOpen && <AlertSection type="warning" hideCloseBtn content={translate('invest_coin_unavailable')} />}
              <LeverageChoice />
              <AmountFields counterCoin={counterCoin} />
              <InvestmentFacts counterCoin={counterCoin} />
              {!hasBar && submit}
            </Card>
          </View>
          <View style={isWide && styles.articles}>
            <CoinArticles />
          </View>
        </View>
        <AltcoinSelectorDialog values={values} setValues={setValues} />
      </Container>
    </PageWithNextStep>
  );
}

/** Whether the exchange takes investments in the coin. While the list is on its way nobody is told otherwise. */
function useIsOpen(coin: string) {
  const coins = useSelector(selectAltcoinListMap);
  // An empty list counts as not loaded: with no entries every coin passes, but once there is one
  // entry a coin missing from the list fails.
  const isListed = coin in coins || Object.keys(coins).length === 0;
  // The restriction counts even while the list is still empty.
  return isListed && !isInvestmentRestricted('start_investment', coin);
}

const styles = StyleSheet.create({
  page: { paddingBottom: 24 },
  wide: { flexDirection: 'row', alignItems: 'flex-start', gap: 24 },
  card: { gap: 16 },
  form: { width: 480 },
  articles: { flex: 1 },
});
