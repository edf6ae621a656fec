/*
 * Shows a spinner and starts the work each time the screen comes to the front: it reads the kept
 * investment and either dispatches `createInvestment` or leaves the screen. The routine that takes
 * the action reads the store again and decides where to go next.
 */
import { useContext, useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { stateGo } from '@/core/location/actions';
import { type RouterProps, withRouter } from '@/navigation';
import { FocusedContext } from '@/navigation/location/FocusedContext';
import { Loading } from '@/ui/classic/Loading';
import { createInvestment } from './actions';
import { pendingInvestmentStore } from './pendingInvestmentStore';

/** Shows that the investment is being opened. Without one there is nothing to do here. */
export const InvestmentCreateProceedContainer = withRouter(({ match, redirect }: RouterProps) => {
  const dispatch = useDispatch();
  const { coin } = match.params;
  // A phone's user can come back to this screen.
  const isInFront = useContext(FocusedContext);
  useEffect(() => {
    // The effect also runs when the screen loses the front, and must start nothing then.
    if (!isInFront) return;
    void pendingInvestmentStore.getInvestment().then(kept => {
      // Both "confirmed" and "sent" go on: the routine posts the first and only asks after the
      // outcome of the second. A refused one needs another press in the form.
      if (kept && kept.stage !== 'refused') dispatch(createInvestment(kept.investment));
      else if (coin) redirect('root.investmentCreate', { coin });
      else dispatch(stateGo({ type: 'root.invest' }));
    });
  }, [isInFront]);
  return <InvestmentCreateProceed />;
});

const InvestmentCreateProceed = () => (
  <View style={styles.middle}>
    <Loading />
  </View>
);

const styles = StyleSheet.create({ middle: { alignItems: 'center', paddingVertical: 96 } });
