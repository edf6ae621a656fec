/*
 * Runs the swap form of a landing page: it prepares the form in the store for one pair, mounts
 * FormQuote beside the view, and turns presses into navigation.
 */
import { useEffect, useState } from 'react';
import { useDispatch } from 'react-redux';
import { useStateGo } from '@/core/location';
import { getState } from '@/core/store';
import { FormQuote, selectSwapFormInput, useSwapMarket } from '@/features/swap/quote/form/state';
import { clearSwapFormStatus, initSwapFormStatus } from '@/features/swap/quote/form/state/actions';
import type { LandingTargets } from './records';
import { SwapInfoView } from './SwapInfoView';

interface Props {
  /** The market, and its money in lower case. */
  country: string;
  money: string;
  targets: Pick<LandingTargets, 'swap' | 'buyBTC'>;
}

/** What the reader's money brings in Bitcoin now, and the other way round. */
export function SwapInfoContainer({ country, money, targets: { swap, buyBTC } }: Props) {
  const dispatch = useDispatch();
  const stateGo = useStateGo();
  const [isTurned, setTurned] = useState(false);
  // Unturned, 'ngn' gives ngn to btc; turned, btc to ngn.
  const [currency, destinationCurrency] = isTurned ? ['btc', money] : [money, 'btc'];
  useSwapMarket();
  useEffect(() => {
    dispatch(initSwapFormStatus({ params: { mode: 'swap', country, currency, destinationCurrency } }));
    // Leaving the page or changing the pair clears the form. On a turn React runs this cleanup
    // first and then the effect anew, so the new pair starts from a freshly prepared form.
    return () => void dispatch(clearSwapFormStatus());
  }, [dispatch, country, currency, destinationCurrency]);

  const onPressSwap = () => {
    // Read from the store at the moment of the press, so this component need not render again with
    // every keystroke. An empty amount adds no `sourceAmount` to the query, while the target's own
    // query entries are kept.
    const sourceAmount = selectSwapFormInput(getState(), 'sourceAmount');
    stateGo({
      ...swap,
      payload: { ...swap.payload, currency, destinationCurrency },
      query: { ...swap.query, ...(sourceAmount && { sourceAmount }) },
    });
  };
  return (
    <>
      <FormQuote />
      <SwapInfoView
        {...{ currency, destinationCurrency, onPressSwap }}
        onPressLogin={() => stateGo(buyBTC)}
        handleSwitchCurrency={() => setTurned(!isTurned)}
      />
    </>
  );
}
