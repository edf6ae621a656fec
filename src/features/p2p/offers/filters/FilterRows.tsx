/*
 * Lists the filter settings with their current values. Country and payment methods are changed
 * elsewhere: pressing them reports the part to the parent, which decides how to open it. The
 * online switch takes effect right here through its hook.
 */
import type { ReactNode } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { useIsLoggedIn } from '@/core/session';
import { loadWords, translate } from '@/i18n';
import { COLORS } from '@/ui/kit/config/colors';
import { Icon } from '@/ui/kit/Icon';
import { Switch } from '@/ui/kit/Switch';
import { VText } from '@/ui/kit/VText';
import { later } from '@/ui/shared/later';
import type { FilterPart } from './filterParts';
import { useMarketFilter } from './useMarketFilter';
import { useOnlyOnline } from './useOnlyOnline';

/**
 * Loaded on demand, so the row's code is not part of this module. The component is handed over
 * once its words have arrived too, because otherwise it could render before its texts exist.
 */
const InstantTradeRow = later(async () => {
  const [{ InstantTradeRow }] = await Promise.all([import('../best-offers/InstantTradeRow'), loadWords('p2pLanding')]);
  return InstantTradeRow;
}, null);

/** All of the filter, with what holds now. */
export function FilterRows({ onChoose }: { onChoose(part: FilterPart): void }) {
  const { side, countryName, methodNames } = useMarketFilter();
  const { isOnlyOnline, setOnlyOnline } = useOnlyOnline();
  // `useIsLoggedIn` is a hook, so it must stay on the left of `&&`, where each render calls it.
  // Behind a condition it would break React's order of hooks.
  return (
    <View>
      <Choice title={translate('filter_country')} value={countryName} onPress={() => onChoose('country')} />
      <Choice title={translate('filter_methods')} value={methodNames} onPress={() => onChoose('methods')} />
      <Row title={translate('filter_online')}>
        <Switch accessibilityLabel={translate('filter_online')} value={isOnlyOnline} onChange={setOnlyOnline} />
      </Row>
      {useIsLoggedIn() && <InstantTradeRow side={side} />}
    </View>
  );
}

/**
 * The whole row is the button, not just the value or the arrow. A long value, such as many method
 * names, is cut to one line.
 */
const Choice = ({ title, value, onPress }: { title: string; value: string; onPress(): void }) => (
  <Pressable role="button" onPress={onPress}>
    <Row title={title}>
      <VText color="primaryA" numberOfLines={1} style={styles.value}>
        {value}
      </VText>
      <Icon name="chevron-right" size={16} color="primaryA" />
    </Row>
  </Pressable>
);

const Row = ({ title, children }: { title: string; children: ReactNode }) => (
  <View style={styles.row}>
    <VText style={styles.title}>{title}</VText>
    {children}
  </View>
);

/**
 * The title takes the spare width and pushes the value to the right edge, while the value may
 * shrink so that the arrow keeps its place.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    minHeight: 48,
    borderTopWidth: 1,
    borderTopColor: COLORS.gray100,
  },
  title: { flexGrow: 1 },
  value: { flexShrink: 1, textAlign: 'right' },
});
