/*
 * Turns the show flag held by the parent into open and close calls on a bottom sheet that holds
 * the withdrawal options. Closing the sheet itself reports back through setShow, which keeps flag
 * and sheet in step.
 */
import { useEffect, useRef } from 'react';
import { useWindowDimensions } from 'react-native';
import { translate } from '@/i18n';
import { isTestEnv } from '@/platform/target';
import { BottomSheet } from '@/ui/kit';
import { WithdrawCoinOptions, type WithdrawCoinOptionsProps } from './WithdrawCoinOptions';

interface Props extends Omit<WithdrawCoinOptionsProps, 'coinCurrency'> {
  currency: string;
  show: boolean;
}

/** Asks how a coin is to be sent. */
export function WithdrawCoinSheet({ currency, show, setShow, onWithdrawalClick }: Props) {
  const sheet = useRef<{ open(): void; close(): void }>(null);
  const { height } = useWindowDimensions();
  // The sheet is driven by method calls, not by a prop, so this has to run after the ref is
  // filled. It acts only when show changes: if onClose did not reset the flag, the next
  // setShow(true) would change nothing and the sheet would stay shut.
  useEffect(() => {
    if (show) sheet.current?.open();
    else sheet.current?.close();
  }, [show]);
  return (
    <BottomSheet
      ref={sheet}
      title={translate('withdraw_coin_title', { coin: currency.toUpperCase() })}
      scroll
      backDropClosable
      height={height * 0.55}
      animation={!isTestEnv}
      shouldPreventMultiModal={false}
      onClose={() => setShow(false)}
    >
      <WithdrawCoinOptions coinCurrency={currency} setShow={setShow} onWithdrawalClick={onWithdrawalClick} />
    </BottomSheet>
  );
}
