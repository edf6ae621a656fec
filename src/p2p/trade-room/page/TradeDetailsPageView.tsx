import { translate } from '@/i18n';
import { Container } from '@/ui/base/Container';
import { PageWithNextStep, useHasNextStepBar } from '@/ui/shared/PageWithNextStep';
import { withSimpleLoading } from '@/ui/shared/withSimpleLoading';
import { FunctionalButtons } from '../commands/FunctionalButtons';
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

const wizards = { buyer: BuyerTradeWizard, seller: SellerTradeWizard };

/** The frame of a trade: how far it is, and below that everything about it. */
export function TradeDetailsPageView({ tradeWithRole, fetchLoading, fetchError, onLoad }: TradeDetailsPageViewProps) {
  const Wizard = tradeWithRole && wizards[tradeWithRole.role];
  const hasBar = useHasNextStepBar();
  const commands = tradeWithRole && <FunctionalButtons tradeWithRole={tradeWithRole} />;
  return (
    <PageWithNextStep nextStep={hasBar && commands}>
      {Wizard && <Wizard tradeWithRole={tradeWithRole} />}
      <Container>
        <MainContainer
          tradeWithRole={tradeWithRole}
          loading={fetchLoading}
          loaded={!fetchLoading}
          error={fetchError && translate('fetching_data_error')}
          onReload={onLoad}
        />
        {!hasBar && commands}
      </Container>
    </PageWithNextStep>
  );
}

const MainContainer = withSimpleLoading(
  ({ tradeWithRole }: Pick<TradeDetailsPageViewProps, 'tradeWithRole'>) =>
    tradeWithRole && <TradeViewContainer tradeWithRole={tradeWithRole} />,
);
