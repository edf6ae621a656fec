/*
 * Frames the last look at a swap: the amount received at the top, the caller's details below, and
 * the buttons to cancel or confirm. It keeps no choice of its own; the caller supplies both
 * handlers and says through `isIncomplete` when confirming must wait. Both the market and the
 * limit sheet are built on it, so a change here shows in each.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { type Amount, formatUniAmount } from '@/core/amounts';
import { translate } from '@/i18n';
import { isTestEnv } from '@/platform/target';
import { useSheet } from '@/ui/base/modal/useSheet';
import { BottomSheet } from '@/ui/kit/BottomSheet';
import { VText } from '@/ui/kit/VText';
import { useAfterTax } from '../explain/withheldTax';

/**
 * Shared by the paid and the received amount, so that both are written in the same way.
 */
const inFull = { unitFormat: 'unit', stripInsignificantZeros: true } as const;

interface Props {
  title: string;
  sourceCoin: string;
  sourceAmount: Amount;
  destinationCoin: string;
  /**
   * Before tax. The sheet takes the tax off itself, so a caller that passes an amount already
   * reduced would have it taken off twice.
   */
  destinationAmount: Amount;
  /** What the user has to agree to is still open. */
  isIncomplete?: boolean;
  /**
   * The sheet does not close itself after this; the caller has to do so in its handler.
   */
  onConfirm(): void;
  onClose(): void;
  children: ReactNode;
}

/** The last look at a swap. Only its button swaps, and it names the amount. */
export function SwapSheet({ title, isIncomplete, onConfirm, onClose, children, ...swap }: Props) {
  const { sourceCoin, sourceAmount, destinationCoin } = swap;
  // What is left after tax is the headline, so the user agrees to the amount that reaches them.
  const { left } = useAfterTax(swap);
  // One string for both the button and the line under the result, so the two cannot name different
  // amounts.
  const paid = formatUniAmount(sourceAmount, sourceCoin, inFull);
  return (
    <BottomSheet
      ref={useSheet(true)}
      testID="swap-confirm"
      title={title}
      scroll
      animation={!isTestEnv}
      actionButtons={[
        { testID: 'dialog-cancel', type: 'light', title: translate('cancel'), onPress: onClose },
        {
          testID: 'dialog-confirm',
          title: translate('swap_now', { amount: paid }),
          wider: true,
          disabled: isIncomplete,
          onPress: onConfirm,
        },
      ]}
      onClose={onClose}
    >
      <View style={styles.body}>
        <View style={styles.result}>
          <VText color="text500">{translate('swap_get_about')}</VText>
          <VText type="d4" align="center">
            {formatUniAmount(left, destinationCoin, inFull)}
          </VText>
          <VText color="text500">{translate('swap_given_for', { amount: paid })}</VText>
        </View>
        {children}
      </View>
    </BottomSheet>
  );
}

const styles = StyleSheet.create({
  body: { gap: 12 },
  result: { alignItems: 'center', paddingVertical: 12 },
});
