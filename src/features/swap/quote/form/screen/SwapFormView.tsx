/*
 * Draws the form's card and lets both coin fields share one popup. Pressing a field notes its
 * side, which opens the popup with the coins for that side; a choice goes to the store as an
 * action and clears the side again, which closes it.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { getState } from '@/core/store';
import { popupOnDemand } from '@/ui/base/popupOnDemand';
import { Card } from '@/ui/kit/Card';
import { InstantSwapRate } from '../explain/InstantSwapRate';
import { TDSDeduction } from '../explain/TDSDeduction';
import { LimitPriceField } from '../fields/LimitPriceField';
import { OrderTypeSelectionContainer } from '../fields/OrderTypeSelection';
import { SourceCoinInputView } from '../fields/SourceCoinInputView';
import { SwapDestinationCoinView } from '../fields/SwapDestinationCoinView';
import { TurnRound } from '../fields/TurnRound';
import { UserVoucherSelector } from '../fields/UserVoucherSelector';
import { setSourceCoinFromDialog, setSwapFormDestinationCoin } from '../state/actions';
import { selectDestinations, selectSources } from '../state/destinations';
import { selectSwapFormOrderType, selectSwapFormSourceCoin } from '../state/selectors';
import { NoQuote } from './NoQuote';

const CoinSelection = popupOnDemand(async () => (await import('../coin-list')).CoinSelectionPopup);

/** What is given, what is got, and at which price. */
export function SwapFormView() {
  const dispatch = useDispatch();
  const isLimit = useSelector(selectSwapFormOrderType) === 'limit';
  const [side, setSide] = useState<'source' | 'destination'>();
  const close = () => setSide(undefined);
  // Reads the store at the moment of drawing, without subscribing to it. While the source is null,
  // as when the address names a coin that nobody can swap, the destination side falls back to the
  // list of sources.
  const offered = () => {
    const source = selectSwapFormSourceCoin(getState());
    return side === 'destination' && source ? selectDestinations(getState(), source) : selectSources(getState());
  };
  // A new source takes an action of its own, since the destination may have to give way to it.
  const choose = (coin: string) => {
    dispatch(side === 'source' ? setSourceCoinFromDialog({ selectedCoin: coin }) : setSwapFormDestinationCoin(coin));
    close();
  };
  // A closed popup gets an empty list, which spares each render the walk of selectSources through
  // the destinations of every known coin.
  return (
    <Card testID="swap-form" style={styles.card}>
      <OrderTypeSelectionContainer />
      <SourceCoinInputView onClick={() => setSide('source')} />
      <TurnRound />
      <SwapDestinationCoinView onClick={() => setSide('destination')} />
      {isLimit ? <LimitPriceField /> : <InstantSwapRate />}
      <TDSDeduction />
      <UserVoucherSelector />
      <NoQuote />
      <CoinSelection
        isOpened={side !== undefined}
        closeModal={close}
        coinsToSwap={side ? offered() : []}
        handleCoinSelect={choose}
      />
    </Card>
  );
}

// The choices above are as high as a finger is wide.
const styles = StyleSheet.create({ card: { paddingTop: 4 } });
