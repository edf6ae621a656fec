/*
 * Shows the menu's entries as a grid of icons in a sheet over the page. The rows come from the
 * same menuRows and the presses go through the same useRowPress as elsewhere in the menu, so an
 * entry acts alike wherever it is pressed. The caller owns whether the sheet is there and takes it
 * away on onClose.
 */
import { useState } from 'react';
import { Modal, Pressable, ScrollView, StyleSheet, Text, View } from 'react-native';
import { useSelector } from 'react-redux';
import { TAB_BAR_BG_COLOR } from '../../core/constants';
import { useMainColor, useTexts } from '../../core/hooks';
import { SvgIcon } from '../../core/SvgIcon';
import { selectMenuItems } from '../../core/selectors';
import { menuRows } from '../menu/rows';
import { useRowPress } from '../menu/useRowPress';
import { Rest } from '../Rest';

/** Every page of the menu that has an icon, within reach of a thumb. */
export function SwipeUpMenu({ onClose }: { onClose: () => void }) {
  const t = useTexts();
  const mainColor = useMainColor();
  const menuItems = useSelector(selectMenuItems);
  const press = useRowPress();
  // Language and country lines have icons too, but their does differs, so they drop out along with
  // the headings. An entry without sref would do nothing when pressed, and is left out as well.
  const entries = menuRows(menuItems).filter(({ does, iconName, item }) => does === 'entry' && iconName && item.sref);
  // Set by a press and not set back here; the next opening mounts the sheet anew and starts from
  // false.
  const [isLeft, setLeft] = useState(false);
  // The sheet is gone at once, but onClose waits until Rest reports its end. Calling onClose right
  // at the press would unmount Rest before that.
  if (isLeft)
    return (
      <Modal transparent>
        <Rest onEnd={onClose} />
      </Modal>
    );
  return (
    <Modal transparent animationType="slide" onRequestClose={onClose}>
      <View style={styles.whole}>
        <Pressable role="button" aria-label={t('button_cancel')} onPress={onClose} style={styles.free} />
        <View style={styles.sheet}>
          <View style={styles.handle} />
          <ScrollView contentContainerStyle={styles.entries}>
            {entries.map(row => (
              <Pressable
                key={row.key}
                role="button"
                style={styles.entry}
                onPress={() => {
                  press(row);
                  setLeft(true);
                }}
              >
                <SvgIcon name={row.iconName as string} width={24} height={24} color={mainColor} />
                <Text numberOfLines={2} style={styles.text}>
                  {row.title}
                </Text>
              </Pressable>
            ))}
          </ScrollView>
        </View>
        <Rest />
      </View>
    </Modal>
  );
}

/**
 * The sheet takes at most 80% of the height, so some free area stays above it for closing. Entries
 * are 25% wide, four to a line.
 */
const styles = StyleSheet.create({
  whole: { flex: 1, backgroundColor: 'rgba(0,0,0,0.7)' },
  free: { flex: 1 },
  sheet: {
    maxHeight: '80%',
    borderTopLeftRadius: 8,
    borderTopRightRadius: 8,
    backgroundColor: TAB_BAR_BG_COLOR,
  },
  handle: { alignSelf: 'center', width: 40, height: 4, marginVertical: 8, borderRadius: 2, backgroundColor: '#C9C4D1' },
  entries: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'flex-start', padding: 8 },
  entry: { width: '25%', minHeight: 80, alignItems: 'center', gap: 8, padding: 8 },
  text: { fontSize: 12, lineHeight: 16, textAlign: 'center', color: '#1D1627' },
});
