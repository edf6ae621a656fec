/*
 * Lays out the page of a trade: the steps on a white band at the top, the details below, and the
 * commands in a footer where they belong there. The steps and the footer wait for the trade
 * itself, while the details go through a loading wrapper that shows a skeleton, an error with a
 * way to reload, or the content.
 */
import { StyleSheet, View } from 'react-native';
import { translate } from '@/i18n';
import { Container } from '@/ui/base/Container';
import { COLORS } from '@/ui/kit/config/colors';
import { PageWithNextStep } from '@/ui/shared/PageWithNextStep';
import { Skeleton } from '@/ui/shared/states/Skeleton';
import { withSimpleLoading } from '@/ui/shared/withSimpleLoading';
import { FunctionalButtons } from '../commands/FunctionalButtons';
import { useCommandPlace } from '../commands/useCommandPlace';
import type { TradeWithRole } from '../records';
import { BuyerTradeWizard, SellerTradeWizard } from '../steps/TradeWizard';
import { TradeViewContainer } from './TradeViewContainer';

export interface TradeDetailsPageViewProps {
  /** Absent until it is there for the first time, and after a load that failed. */
  tradeWithRole?: TradeWithRole;
  fetchLoading: boolean;
  fetchError: boolean;
  onLoad(): void;
}

/**
 * The keys are the roles, so a trade's role picks its steps directly; a further role would need an
 * entry here.
 */
const wizards = { buyer: BuyerTradeWizard, seller: SellerTradeWizard };

/** The frame of a trade: how far it is, and below that everything about it. */
export function TradeDetailsPageView({ tradeWithRole, fetchLoading, fetchError, onLoad }: TradeDetailsPageViewProps) {
  // Undefined as long as there is no trade, which leaves out the whole white band.
  const Wizard = tradeWithRole && wizards[tradeWithRole.role];
  // Asked on every render, with or without a trade, because hooks must run in the same order each
  // time.
  const hasFooter = useCommandPlace(tradeWithRole) === 'footer';
  return (
    <PageWithNextStep nextStep={tradeWithRole && hasFooter && <FunctionalButtons tradeWithRole={tradeWithRole} />}>
      {Wizard && (
        <View style={styles.steps}>
          <Container>
            <Wizard tradeWithRole={tradeWithRole} />
          </Container>
        </View>
      )}
      <Container>
        <MainContainer
          tradeWithRole={tradeWithRole}
          loading={fetchLoading}
          loaded={!fetchLoading}
          error={fetchError && translate('fetching_data_error')}
          onReload={onLoad}
        />
      </Container>
    </PageWithNextStep>
  );
}

const TradeSkeleton = () => (
  <View style={styles.skeleton}>
    <Skeleton rows={3} rowHeight={140} />
  </View>
);

/**
 * Wrapped once, outside the page. If this were done while rendering, each render would make a new
 * component type, and React would mount the details afresh and lose their state, such as a
 * half-written message.
 */
const MainContainer = withSimpleLoading(
  ({ tradeWithRole }: Pick<TradeDetailsPageViewProps, 'tradeWithRole'>) =>
    tradeWithRole && <TradeViewContainer tradeWithRole={tradeWithRole} />,
  { skeleton: <TradeSkeleton /> },
);

const styles = StyleSheet.create({ steps: { backgroundColor: COLORS.white }, skeleton: { marginTop: 16 } });
