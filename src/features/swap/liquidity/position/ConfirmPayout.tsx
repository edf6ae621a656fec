import type { Amount as Money } from '@/core/amounts';
import { exactly } from '@/core/amounts/decimals';
import { sendEventLog } from '@/core/analytics';
import { translate } from '@/i18n';
import { ConfirmDialog } from '@/ui/classic/ConfirmDialog';
import { VText } from '@/ui/kit/VText';
import { Facts } from '@/ui/shared/Facts';
import type { AmmPosition } from '../records';
import { Amount } from './Amount';

interface Props {
  position: AmmPosition;
  showModal: boolean;
  setShowModal(isShown: boolean): void;
  handleConfirm(): void;
}

/** All that is there now, to the last digit. The price still moves until it arrives. */
const sum = (one: Money, other: Money) =>
  exactly(one)
    ?.plus(exactly(other) ?? 0)
    .toFixed();

/** Everything comes out: what is in the pool, and what it has earned. */
export const LiquidityRemoveConfirmDialog = (props: Props) => {
  const { amount0_principal, amount1_principal, fee0, fee1, amounts_principal_usd, fees_usd } = props.position;
  return (
    <ConfirmPayout
      {...props}
      testID="remove-amm-position"
      question={translate('amm_position_remove_confirm')}
      payout={{
        token0Amount: sum(amount0_principal, fee0),
        token1Amount: sum(amount1_principal, fee1),
        amountsUsd: sum(amounts_principal_usd, fees_usd),
      }}
      events={['pool_cancel_remove_liquidity', 'pool_confirm_remove_liquidity']}
    />
  );
};

/** Only what was earned comes out. */
export const LiquidityHarvestConfirmDialog = (props: Props) => {
  const { fee0, fee1, fees_usd } = props.position;
  return (
    <ConfirmPayout
      {...props}
      testID="harvest-amm-position"
      question={translate('amm_position_harvest_confirm')}
      payout={{ token0Amount: fee0, token1Amount: fee1, amountsUsd: fees_usd }}
      events={['pool_cancel_claim_fees', 'pool_confirm_claim_fees']}
    />
  );
};

interface PayoutProps extends Props {
  testID: string;
  question: string;
  payout: { token0Amount?: Money; token1Amount?: Money; amountsUsd?: Money };
  events: [cancelled: string, confirmed: string];
}

function ConfirmPayout(props: PayoutProps) {
  const { position, showModal, setShowModal, handleConfirm, testID, question, payout, events } = props;
  const { token0, token1 } = position;
  return (
    <ConfirmDialog
      isOpened={showModal}
      modalSize="md"
      testID={testID}
      title={translate('dialogConfirmation')}
      confirmText={translate('dialogYes')}
      body={
        <>
          <VText type="l2">{question}</VText>
          <Facts>
            <Amount label={translate('you_will_receive')} {...{ token0, token1 }} {...payout} />
          </Facts>
        </>
      }
      onClose={() => {
        setShowModal(false);
        sendEventLog(events[0]);
      }}
      onConfirm={() => {
        handleConfirm();
        setShowModal(false);
        sendEventLog(events[1]);
      }}
    />
  );
}
