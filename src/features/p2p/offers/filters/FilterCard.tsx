/*
 * Shows the filter rows in a card and opens a chooser for the row that was pressed. The pressed
 * part is the only state here: the rows set it, and closing the chooser clears it.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { translate } from '@/i18n';
import { COLORS } from '@/ui/kit/config/colors';
import { VText } from '@/ui/kit/VText';
import { FilterRows } from './FilterRows';
import type { FilterPart } from './filterParts';
import { SettingsChooser } from './SettingsChooser';

/** The filter where there is room for all of it. */
export function FilterCard() {
  // Undefined means closed. One value for both the part and the opening keeps the chooser from
  // being open without a part.
  const [part, setPart] = useState<FilterPart>();
  return (
    <View style={styles.card}>
      <VText type="h6" style={styles.title}>
        {translate('filter')}
      </VText>
      <FilterRows onChoose={setPart} />
      <SettingsChooser part={part} isOpened={part !== undefined} closeModal={() => setPart(undefined)} />
    </View>
  );
}

const styles = StyleSheet.create({
  card: { paddingHorizontal: 16, paddingTop: 16, borderRadius: 4, backgroundColor: COLORS.white },
  title: { marginBottom: 12 },
});
