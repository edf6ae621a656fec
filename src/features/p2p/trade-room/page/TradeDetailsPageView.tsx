import { StyleSheet, View } from 'react-native';
import { getCurrentCoin } from '@/core/amounts';
import { useStateGo } from '@/core/location';
import { translate } from '@/i18n';
import { Container } from '@/ui/base/Container';
import { AlertSection } from '@/ui/kit/AlertSection';
import { Card } from '@/ui/kit/Card';
import { COLORS } from '@/ui/kit/config/colors';
import { EmptyBox } from '@/ui/kit/EmptyBox';
import { PageWithNextStep } from '@/ui/shared/PageWithNextStep';
import { Skeleton } from '@/ui/shared/states/Skeleton';
import { withSimpleLoading } from '@/ui/shared/withSimpleLoading';
import { FunctionalButtons } from '../commands/FunctionalButtons';
import { useCommandPlace } from '../commands/useCommandPlace';
import { TermsStep, useMustReadTerms } from '../payment-information';
import type { TradeWithRole } from '../records';
import { BuyerTradeWizard, SellerTradeWizard } from '../steps/TradeWizard';
import { TradeViewContainer } from './TradeViewContainer';

interface TradeDetailsPageViewProps {
  /** Absent until it is there for the first time, and after a load that failed. */
  tradeWithRole?: TradeWithRole;
  fetchLoading: boolean;
  fetchError: boolean;
  /** There is no trade of this number. */
  isMissing?: boolean;
  /** The servers cannot be reached: the trade is the last that is known of it. */
  mayBeOld?: boolean;
  onLoad(): void;
}

const wizards = { buyer: BuyerTradeWizard, seller: SellerTradeWizard };

/** The frame of a trade: how far it is, and below that everything about it. */
export function TradeDetailsPageView({
  tradeWithRole,
  fetchLoading,
  fetchError,
  isMissing,
  mayBeOld,
  onLoad,
}: TradeDetailsPageViewProps) {
  const stateGo = useStateGo();
  const Wizard = tradeWithRole && wizards[tradeWithRole.role];
  const hasFooter = useCommandPlace(tradeWithRole) === 'footer';
  return (
    <PageWithNextStep nextStep={tradeWithRole && hasFooter && <NextStep tradeWithRole={tradeWithRole} />}>
      {Wizard && (
        <View style={styles.steps}>
          <Container>
            <Wizard tradeWithRole={tradeWithRole} />
          </Container>
        </View>
      )}
      <Container>
        {mayBeOld && (
          <View role="status" style={styles.old}>
            <AlertSection type="warning" hideCloseBtn content={translate('trade_may_be_old')} />
          </View>
        )}
        {isMissing ? (
          <Card style={styles.missing}>
            <EmptyBox
              testID="no-such-trade"
              title={translate('trade_not_found')}
              btnTitle={translate('trade_choose_offer')}
              onPress={() => stateGo({ type: 'root.landing', payload: { mode: getCurrentCoin() } })}
            />
          </Card>
        ) : (
          <MainContainer
            tradeWithRole={tradeWithRole}
            loading={fetchLoading && !tradeWithRole}
            loaded={!fetchLoading || tradeWithRole}
            error={fetchError && translate('fetching_data_error')}
            onReload={onLoad}
          />
        )}
      </Container>
    </PageWithNextStep>
  );
}

/** Whoever has to agree to something first finds that in the place of every other step. */
const NextStep = ({ tradeWithRole }: { tradeWithRole: TradeWithRole }) => (
  <>
    {useMustReadTerms(tradeWithRole) && (
      <View style={styles.terms}>
        <TermsStep tradeWithRole={tradeWithRole} isDocked />
      </View>
    )}
    <FunctionalButtons tradeWithRole={tradeWithRole} />
  </>
);

const TradeSkeleton = () => (
  <View style={styles.skeleton}>
    <Skeleton rows={3} rowHeight={140} />
  </View>
);

const MainContainer = withSimpleLoading(
  ({ tradeWithRole }: Pick<TradeDetailsPageViewProps, 'tradeWithRole'>) =>
    tradeWithRole && <TradeViewContainer tradeWithRole={tradeWithRole} />,
  { skeleton: <TradeSkeleton /> },
);

const styles = StyleSheet.create({
  steps: { backgroundColor: COLORS.white },
  skeleton: { marginTop: 16 },
  old: { marginTop: 12 },
  missing: { marginTop: 12 },
  // From edge to edge of the bar.
  terms: { marginTop: -16, marginHorizontal: -16, marginBottom: 8 },
});
