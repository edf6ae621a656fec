import { StyleSheet, View } from 'react-native';
import { usePageLink } from '@/core/location/pageLink';
import { Surface } from '@/ui/base/Surface';
import { COLORS } from '@/ui/kit/config/colors';
import { VText } from '@/ui/kit/VText';
import type { MenuItem } from '../../menus/records';
import { BuyCryptoFiat, NewTag } from '../menu/tags';
import { useEntrySize } from './useEntrySize';

interface Props {
  item: MenuItem;
  /** The page that is open belongs to it. */
  isActive: boolean;
}

/** A place that the bar leads to with one press. */
export function DesktopMenuItem({ item: { name, text, sref, srefPayload, fiat, isNew }, isActive }: Props) {
  const link = usePageLink({ type: String(sref), payload: srefPayload });
  return (
    <Surface
      {...link}
      aria-current={isActive || undefined}
      testID={`menu-${name}`}
      hoverColor={COLORS.violet900}
      style={[styles.entry, isActive && styles.active]}
    >
      <VText size={useEntrySize()} color={isActive ? 'white' : 'lightPurple800'} bold={isActive} numberOfLines={1}>
        {text}
      </VText>
      {fiat && (
        <View>
          <BuyCryptoFiat value={fiat} />
        </View>
      )}
      {isNew && (
        <View>
          <NewTag />
        </View>
      )}
    </Surface>
  );
}

const styles = StyleSheet.create({
  entry: {
    height: 64,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    paddingHorizontal: 8,
    // As high as the mark, so that the text stays where it is.
    borderColor: COLORS.transparent,
    borderTopWidth: 3,
    borderBottomWidth: 3,
  },
  active: { borderBottomColor: COLORS.lightPurple400 },
});
