/*
 * Draws the instant trade switch in the look of the current design generation. It keeps no state:
 * the value and both handlers come from the quick trade object. Pressing the row calls one handler
 * and moving the switch calls the other, so a change to how toggling works has to cover both ways.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import { translate } from '@/i18n';
import { InfoPopup } from '@/ui/classic/InfoPopup';
import { PlainText } from '@/ui/classic/PlainText';
import { VSwitch } from '@/ui/classic/VSwitch';
import { Icon } from '@/ui/kit/Icon';
import { Switch } from '@/ui/kit/Switch';
import { VText } from '@/ui/kit/VText';
import { type Generation, useGeneration } from '../offer-row/generation';
import type { QuickTrade } from './useQuickTrade';

/**
 * Only these four members are needed, though callers may spread a whole QuickTrade.
 */
type Props = Pick<QuickTrade, 'type' | 'isInstantTrade' | 'doToggle' | 'onInstantTradeToggleChange'>;

/** Limits the market to offers that are paid at once from the money that the user has here. */
export function InstantTradeSwitchInfo(props: Props) {
  const generation = useGeneration();
  return generation === 'classic' ? <Classic {...props} /> : <Newer {...props} generation={generation} />;
}

/**
 * The row is a large press target, but it is kept out of the accessibility tree and the tab order
 * itself, since the labelled switch does the same job there. Text keys are built from the side:
 * 'buy' reads instant_buy_switch_label, so each side needs its own set of translations.
 */
const Classic = ({ type, isInstantTrade, doToggle, onInstantTradeToggleChange }: Props) => (
  <Pressable accessible={false} tabIndex={-1} onPress={doToggle} style={styles.row}>
    <View style={styles.words}>
      <View style={styles.title}>
        <PlainText bold color="white">
          {translate(`instant_${type}_switch_label`)}
        </PlainText>
        <InfoPopup message={translate('instant_trade_switch_note')} />
      </View>
      <PlainText size={12} color="white">
        {translate(`instant_${type}_switch_description`)}
      </PlainText>
    </View>
    <VSwitch
      accessibilityLabel={translate(`instant_${type}_switch_label`)}
      value={isInstantTrade}
      onValueChange={onInstantTradeToggleChange}
    />
  </Pressable>
);

/**
 * Serves every generation except 'classic', so another one added later would land here and get the
 * look used for those that are not 'v2.1'.
 */
function Newer({
  type,
  isInstantTrade,
  doToggle,
  onInstantTradeToggleChange,
  generation,
}: Props & { generation: Generation }) {
  const isNewest = generation === 'v2.1';
  // Names the switch for screen readers and heads the popup. The visible title is a separate text:
  // buying in 'v2.1' has its own key, while selling there uses instant_sell_switch_title.
  const label = translate(`instant_${type}_switch_label`);
  // Who sells may have to wait for the buyer's money: only buying is promised to be instant.
  return (
    <Pressable accessible={false} tabIndex={-1} onPress={doToggle} style={styles.row}>
      <Icon name={isNewest ? 'vantorix-round' : 'star-circle'} size={16} color="primaryA" />
      <View style={[styles.title, styles.words]}>
        <VText type={isNewest ? 'l4' : 'l3'}>
          {translate(isNewest && type === 'buy' ? 'instant_buy_switch_title_v2_1' : `instant_${type}_switch_title`)}
        </VText>
        <InfoPopup title={label} message={translate('instant_trade_switch_note')} />
      </View>
      <Switch accessibilityLabel={label} value={isInstantTrade} onChange={onInstantTradeToggleChange} />
    </Pressable>
  );
}

/**
 * The words take all the free width, which pushes the switch to the end of the row.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: 48 },
  words: { flex: 1 },
  title: { flexDirection: 'row', alignItems: 'center', gap: 4 },
});
