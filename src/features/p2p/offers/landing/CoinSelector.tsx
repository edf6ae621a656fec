/*
 * Shows the current coin as a button that opens the popup with the coin list. The popup's open
 * state lives here, and the page's query is handed through to it. Which title and which hint are
 * drawn follows from the reader's generation, forceV2 and isShort together.
 */
import { useEffect, useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { displayCurrency, spokenCurrencyName } from '@/core/amounts';
import { sendEventLog } from '@/core/analytics';
import { translate } from '@/i18n';
import { CoinIcon } from '@/ui/kit/CoinIcon';
import { COLORS } from '@/ui/kit/config/colors';
import { Icon } from '@/ui/kit/Icon';
import { VText } from '@/ui/kit/VText';
import { type Generation, useGeneration } from '../offer-row/generation';
import { CoinListPopup } from './CoinListPopup';

interface CoinSelectorProps {
  coinCurrency: string;
  /** Of the page's address. */
  query?: Record<string, unknown>;
  /** The drawing of the newer pages, whoever looks. */
  forceV2?: boolean;
  /** Inside a field the code is enough. */
  isShort?: boolean;
}

/**
 * Lifts only 'classic', to 'v2'. A reader on 'v2.1' keeps that drawing even with forceV2, and so
 * gets the chevron and not the labelled hint.
 */
const drawingOf = (generation: Generation, forceV2: boolean) =>
  forceV2 && generation === 'classic' ? 'v2' : generation;

/** The coin whose market is shown, and the way to another one. */
export function CoinSelector({ coinCurrency, query, forceV2 = false, isShort = false }: CoinSelectorProps) {
  const generation = useGeneration();
  // A short selector has the chevron for every generation, so the large white classic title can't
  // turn up inside a field.
  const drawing = isShort ? 'v2.1' : drawingOf(generation, forceV2);
  const [isOpened, setOpened] = useState(false);
  // Logs once for each opening: the first render and every closing run the effect with false and
  // send nothing.
  useEffect(() => {
    if (isOpened) sendEventLog('p2p_taker_view_select_coin_popup');
  }, [isOpened]);
  // The same name is seen and read aloud, so a short selector also announces the code.
  const name = isShort ? displayCurrency(coinCurrency) : spokenCurrencyName(coinCurrency);
  return (
    <>
      <Pressable
        testID="coin-selector"
        role="button"
        aria-label={`${name}, ${translate('change_coin')}`}
        onPress={() => setOpened(true)}
        style={styles.row}
      >
        <CoinIcon coin={coinCurrency} />
        {drawing === 'classic' ? (
          <VText size={18} bold color="white">
            {name}
          </VText>
        ) : (
          <VText type={isShort ? 'l3' : 'h6'} bold>
            {name}
          </VText>
        )}
        {drawing === 'v2.1' ? <Icon name="chevron-down" size={18} /> : <ChangeCoin />}
      </Pressable>
      <CoinListPopup isOpened={isOpened} closeModal={() => setOpened(false)} query={query} />
    </>
  );
}

/**
 * Not a button of its own: it lies inside the Pressable, which takes the press for the whole row.
 */
const ChangeCoin = () => (
  <View style={styles.change}>
    <VText type="l4" color="primaryA">
      {translate('change_coin')}
    </VText>
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: 44 },
  change: {
    marginLeft: 'auto',
    paddingHorizontal: 12,
    paddingVertical: 4,
    borderRadius: 4,
    backgroundColor: COLORS.violet50,
  },
});
