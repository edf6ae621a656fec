/*
 * Shows by which country and payment methods the offers are filtered, and opens the chooser where
 * that can change. The part that was pressed goes through `open` into state, and from there to
 * `SettingsChooser`. The bar keeps no copy of the filter: its words come from `useMarketFilter`,
 * so they follow what is chosen in the sheet.
 */
import { useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { translate } from '@/i18n';
import { COLORS } from '@/ui/kit/config/colors';
import { Icon } from '@/ui/kit/Icon';
import { VText } from '@/ui/kit/VText';
import { useGeneration } from '../offer-row/generation';
import type { OfferType } from '../records';
import type { FilterPart } from './filterParts';
import { Pill } from './Pill';
import { SettingsChooser } from './SettingsChooser';
import { useMarketFilter } from './useMarketFilter';

interface PaymentSettingsBarProps {
  /** What the reader wants to do; without it there is nothing to filter. */
  type?: OfferType;
  /** The drawing of the newer pages, whoever looks. */
  forceV2?: boolean;
  hasShadow?: boolean;
}

interface DrawingProps {
  /**
   * Without a part the chooser starts with the rows for the whole filter.
   */
  open(part?: FilterPart): void;
  /**
   * Counts for the white line only; the violet one and the pills have no shadow.
   */
  hasShadow: boolean;
}

/** By what the offers are filtered, and the way to another choice. */
export function PaymentSettingsBar({ type, forceV2 = false, hasShadow = true }: PaymentSettingsBarProps) {
  // These hooks stand before the early return, so that their number stays the same when `type`
  // comes or goes.
  const generation = useGeneration();
  const [isOpened, setOpened] = useState(false);
  const [part, setPart] = useState<FilterPart>();
  if (!type) return null;
  // A press without a part has to clear the one before: after a press on the methods, `open()`
  // sets undefined, and the sheet starts with the whole filter again.
  const open = (next?: FilterPart) => {
    setPart(next);
    setOpened(true);
  };
  // `forceV2` turns a violet line white, but doesn't touch the pills: "classic" with it gives the
  // white `Line`, and "v2.1" gives `Pills` either way.
  const isClassic = generation === 'classic' && !forceV2;
  return (
    <>
      {generation === 'v2.1' ? <Pills open={open} /> : <Line isClassic={isClassic} open={open} hasShadow={hasShadow} />}
      <SettingsChooser part={part} isOpened={isOpened} closeModal={() => setOpened(false)} />
    </>
  );
}

/** Each part of the filter by itself. */
function Pills({ open }: Pick<DrawingProps, 'open'>) {
  // The country's pill is on even for all countries; that of the methods only when they are
  // narrower than everything.
  const { countryName, methodNames, isAnyMethod } = useMarketFilter();
  return (
    <View style={styles.pills}>
      <Pill title={countryName} isOn onPress={() => open('country')} />
      <Pill
        shrinks
        title={methodNames}
        isOn={!isAnyMethod}
        right={<Icon name="chevron-down" size={16} color={isAnyMethod ? 'text800' : 'primaryA'} />}
        onPress={() => open('methods')}
      />
      <Pill title={translate('filter')} left={<Icon name="filter" size={16} />} onPress={() => open()} />
    </View>
  );
}

/** The whole filter in one line. */
function Line({ isClassic, open, hasShadow }: DrawingProps & { isClassic: boolean }) {
  const { countryName, methodNames } = useMarketFilter();
  const color = isClassic ? 'white' : 'text800';
  return (
    <Pressable
      role="button"
      onPress={() => open()}
      style={[styles.line, isClassic ? styles.onViolet : styles.onWhite, hasShadow && !isClassic && styles.shadow]}
    >
      <View style={styles.words}>
        <VText color={color} bold numberOfLines={1}>
          {countryName}
        </VText>
        <VText type="l4" color={isClassic ? 'lightPurple800' : 'text500'} numberOfLines={1}>
          {methodNames}
        </VText>
      </View>
      <Icon name="filter" size={20} color={color} />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  pills: { flexDirection: 'row', gap: 8 },
  line: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 56,
    paddingHorizontal: 16,
    paddingVertical: 8,
    borderRadius: 4,
  },
  words: { flex: 1 },
  onViolet: { backgroundColor: COLORS.darkPurple500 },
  onWhite: { backgroundColor: COLORS.white },
  shadow: { boxShadow: '0 1px 3px rgba(39,19,58,0.12)' },
});
