/*
 * Stacks three parts: the areas for everybody, the own pages below the username for whoever is
 * signed in, and the market row. The first two are both drawn by MenuLinks and differ only in
 * where their entries come from. It takes no props, so nothing here closes a surrounding menu.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useCurrentUser } from '@/core/session';
import { Surface } from '@/ui/base/Surface';
import { COLORS } from '@/ui/kit/config/colors';
import { Icon } from '@/ui/kit/Icon';
import { VText } from '@/ui/kit/VText';
import { MarketChoice } from '../market/MarketChoice';
import { useMarketName } from '../market/useMarketName';
import { areas } from './areas';
import { MenuLinks } from './MenuLinks';
import { OwnPages } from './OwnPages';

/** Everything that has no room in the header of a narrow window. */
export function PhoneMenu() {
  const user = useCurrentUser();
  return (
    <>
      <View role="navigation" style={styles.group}>
        <MenuLinks entries={areas()} />
      </View>
      {user && (
        <View style={styles.group}>
          <VText type="l4" color="text500" style={styles.heading}>
            {user.username}
          </VText>
          <OwnPages />
        </View>
      )}
      <Market />
    </>
  );
}

/**
 * Keeps its open state to itself, so opening the choice does not render the links above again.
 */
function Market() {
  const name = useMarketName();
  // Starts closed, and MarketChoice is mounted only while open, so whatever state it holds itself
  // is lost on closing.
  const [isOpen, setOpen] = useState(false);
  return (
    <View>
      <Surface onPress={() => setOpen(!isOpen)} aria-expanded={isOpen} style={styles.row}>
        <Icon name="globe" size={20} color="text500" />
        <VText style={styles.name}>{name}</VText>
        <Icon name={isOpen ? 'chevron-up' : 'chevron-down'} size={16} />
      </Surface>
      {isOpen && <MarketChoice />}
    </View>
  );
}

/**
 * The flex of name takes up the free width and so pushes the chevron to the far end of its row.
 */
const styles = StyleSheet.create({
  group: { paddingBottom: 8, marginBottom: 8, borderBottomWidth: 1, borderBottomColor: COLORS.gray100 },
  heading: { paddingHorizontal: 16, paddingTop: 8 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 44, paddingHorizontal: 16 },
  name: { flex: 1 },
});
