/*
 * Shows the slippage tolerance of the form and opens the dialog that changes it. The value is read
 * from the store, where the dialog also saves it, so nothing has to be handed back on closing.
 */
import { useState } from 'react';
import { Pressable, StyleSheet } from 'react-native';
import { useSelector } from 'react-redux';
import { inPercent, translate } from '@/i18n';
import { tallTarget } from '@/ui/base/touchTarget';
import { Icon } from '@/ui/classic/Icon';
import { VText } from '@/ui/kit/VText';
import { selectSwapFormSlippageTolerance } from '../state/selectors';
import { ExplainLine } from './ExplainLine';
import { SlippageToleranceDialogContainer } from './SlippageToleranceDialogContainer';

/** How far the price may move until the swap is done; the user can say otherwise. */
export function PriceMayMove() {
  // The dialog is mounted only while this is true. Each opening therefore starts from the saved
  // tolerance, and text that was typed but not saved is dropped.
  const [isChanging, setChanging] = useState(false);
  const tolerance = useSelector(selectSwapFormSlippageTolerance);
  return (
    <ExplainLine label={translate('swap_price_may_move')}>
      <Pressable
        testID="change-slippage"
        role="button"
        aria-label={`${inPercent(tolerance)}. ${translate('swap_change_slippage')}`}
        onPress={() => setChanging(true)}
        style={[tallTarget(20), styles.value]}
      >
        <VText bold>{inPercent(tolerance)}</VText>
        <Icon icon="edit" size={16} color="primaryA" />
      </Pressable>
      {isChanging && <SlippageToleranceDialogContainer onClose={() => setChanging(false)} />}
    </ExplainLine>
  );
}

const styles = StyleSheet.create({ value: { flexDirection: 'row', alignItems: 'center', gap: 6 } });
