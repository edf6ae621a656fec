/*
 * Draws one row of the list. It looks up its record and whether that is ending in the store, keeps
 * it valued through useRevaluation, and lets the status choose the parts: profit, next closing,
 * deposit notice, times and buttons. The dialog for the limits lives in the parent, which the row
 * reaches through the two setters.
 */
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { useStateGo } from '@/core/location';
import type { RootState } from '@/core/store';
import { translate } from '@/i18n';
import { VText } from '@/ui/kit/VText';
import { InvestmentProfitAndLoss } from '../InvestmentProfitAndLoss';
import { ActionButtonOrStatus, AwaitingNotice, CoinAmountInfo, StartedTime, StoppedTime } from '../item';
import { selectInvestment, selectIsEnding } from '../slice';
import { useRevaluation } from '../useRevaluation';
import { NextClosing } from './NextClosing';

interface Props {
  investmentId: number;
  setOpenAutoCloseModal(isOpen: boolean): void;
  /**
   * Tells the list which investment its shared dialog is about.
   */
  setInvestmentTargetedId(id: number): void;
}

/** One investment, valued as the price moves. */
export function InvestmentItem({ investmentId, setOpenAutoCloseModal, setInvestmentTargetedId }: Props) {
  const stateGo = useStateGo();
  const investment = useSelector((state: RootState) => selectInvestment(state, investmentId));
  // Goes by ref, not by id, and gets undefined when there is no record.
  const isEnding = useSelector((state: RootState) => selectIsEnding(state, investment?.ref));
  // Has to stand above the early return, because hooks must run in the same order on every render.
  // It is therefore also called with an undefined investment.
  useRevaluation(investment, isEnding);
  if (!investment) return null;
  const { ref, status, base_coin, base_amount, margin_leverage, current_profit } = investment;
  return (
    <View testID={`investment-${ref}`} style={styles.item}>
      <CoinAmountInfo baseCoin={base_coin} baseAmount={base_amount} isMarginInvestment={margin_leverage === 2} />
      {(status === 'started' || status === 'stopped') && (
        <InvestmentProfitAndLoss withLabel status={status} profit={current_profit} />
      )}
      {status === 'started' && !isEnding && <NextClosing investment={investment} />}
      {status === 'awaiting' && <AwaitingNotice {...investment} />}
      <StartedTime swing={investment} />
      <StoppedTime swing={investment} />
      <View style={styles.ends}>
        <ActionButtonOrStatus
          investment={investment}
          onSetLimits={() => {
            // Both calls are needed: without a target the parent renders no dialog, and without
            // the flag the dialog stays closed.
            setInvestmentTargetedId(investmentId);
            setOpenAutoCloseModal(true);
          }}
        />
        <VText
          color="primaryA"
          pressRole="link"
          onPress={() => stateGo({ type: 'root.investmentDetails', payload: { ref } })}
          style={styles.link}
        >
          {translate('main_title_investment_details')}
        </VText>
      </View>
    </View>
  );
}

/**
 * The link's vertical padding makes the area that can be pressed taller than its line of text.
 */
const styles = StyleSheet.create({
  item: { gap: 8 },
  ends: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', alignItems: 'center', gap: 8 },
  link: { paddingVertical: 12 },
});
