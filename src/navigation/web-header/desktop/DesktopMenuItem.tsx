import { Pressable, StyleSheet } from 'react-native';
import { usePageLink } from '@/core/location/pageLink';
import { COLORS } from '@/ui/kit/config/colors';
import { VText } from '@/ui/kit/VText';
import { useLocationStateParams } from '../../location/hooks';
import type { MenuItem } from '../../menus/records';
import { BuyCryptoFiat, NewTag } from '../menu/tags';

interface Props {
  item: MenuItem;
  /** Of its text, in pixels. */
  size: number;
}

/** A place that the bar leads to with one press. It is marked in the whole area that it opens. */
export function DesktopMenuItem({ item: { name, text, sref, srefPayload, fiat, isNew }, size }: Props) {
  const isActive = useLocationStateParams().mode === srefPayload?.mode;
  return (
    <Pressable
      {...usePageLink({ type: String(sref), payload: srefPayload })}
      aria-current={isActive || undefined}
      testID={`menu-${name}`}
      style={[styles.entry, isActive && styles.active]}
    >
      <VText size={size} color={isActive ? 'white' : 'lightPurple800'} bold={isActive} numberOfLines={1}>
        {text}
      </VText>
      {fiat && <BuyCryptoFiat value={fiat} />}
      {isNew && <NewTag />}
    </Pressable>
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
