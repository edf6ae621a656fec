/*
 * Shows the options of a sheet, narrowed by an optional search, and reports the one that is
 * pressed. The only state here is the search text: what is chosen is asked of the caller for each
 * row at every render, so a press shows only once the caller's answer changes.
 */
import { type ReactNode, useContext, useEffect, useId, useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { translate } from '@/i18n/translate';
import { focusList } from '@/platform/listKeys';
import { SearchInput } from '../../classic/SearchInput';
import { VText } from '../../kit/VText';
import { ModalTitleContext } from '../modal/ModalTitleContext';
import { OptionRow } from '../OptionRow';
import { LISTBOX } from './listbox';
import { matches } from './matches';

export interface ChoiceListProps<Value> {
  /**
   * The value as text is the key of its row, so no two may read the same: 1 and '1' would clash,
   * and so would two plain objects.
   */
  options: { label: ReactNode; value: Value; testID?: string }[];
  isChosen(value: Value): boolean;
  onPress(value: Value): void;
  showSearch?: boolean;
  /** Several can be chosen. */
  isMultiple?: boolean;
}

/**
 * Height reserved for each row, in pixels, when there is a search. It counts all options, not
 * those found: 3 reserve 144, 20 reserve 336, as seven rows are the limit.
 */
const ROW = 48;

/** The list of a choice that is made in a sheet. Its search stays in sight while the list scrolls. */
export function ChoiceList<Value>({ options, isChosen, onPress, showSearch, isMultiple }: ChoiceListProps<Value>) {
  // Ties the search field to the list that it controls, for assistive technology.
  const id = useId();
  const [search, setSearch] = useState('');
  const list = useRef<View>(null);
  // Only once, after mounting. Run again at each render, it could take the focus from the search
  // while somebody types.
  useEffect(() => focusList(list.current), []);
  const found = options.filter(option => matches(option, search));
  return (
    <View style={styles.content}>
      {showSearch && (
        <View style={styles.search}>
          <SearchInput controls={id} onChangeText={setSearch} />
        </View>
      )}
      <ScrollView
        keyboardShouldPersistTaps="handled"
        // What a search leaves over doesn't make the list jump.
        style={[styles.list, showSearch && { minHeight: Math.min(options.length, 7) * ROW }]}
      >
        <View
          ref={list}
          id={id}
          role={LISTBOX}
          aria-labelledby={useContext(ModalTitleContext)}
          {...{ 'aria-multiselectable': isMultiple }}
        >
          {found.map(({ label, value, testID }) => (
            <OptionRow
              key={`${value}`}
              testID={testID}
              label={label}
              isChosen={isChosen(value)}
              onPress={() => onPress(value)}
            />
          ))}
        </View>
        {found.length === 0 && (
          <VText type="l3" color="text500" align="center" style={styles.none}>
            {translate('ui_nothing_found')}
          </VText>
        )}
      </ScrollView>
    </View>
  );
}

/**
 * The list is as high as its rows and shrinks where room is short, so it scrolls.
 */
const styles = StyleSheet.create({
  content: { flexShrink: 1 },
  search: { paddingHorizontal: 16, paddingVertical: 8 },
  list: { flexGrow: 0, flexShrink: 1 },
  none: { padding: 24 },
});
