/*
 * Shows a searchable list and reports each choice to the parent. The parent owns the selection: a
 * press computes the new list and passes it to `onSelect`, and the marks change once
 * `selectedItems` comes back changed. The search text is the only state kept here, and it affects
 * what is shown, not what is chosen.
 */
import { type ReactNode, useId, useMemo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDebounce } from '@/core/hooks';
import { translate } from '@/i18n';
import { LISTBOX } from '@/ui/base/menu/listbox';
import { OptionRow } from '@/ui/base/OptionRow';
import { SearchInput } from '@/ui/classic/SearchInput';
import { VText } from '@/ui/kit/VText';

const PAUSE_IN_TYPING = 300;

interface SelectionOption {
  value: string;
  label: string;
}

export interface ItemSelectionProps {
  options: SelectionOption[];
  selectedItems: string[];
  /** Given everything that is chosen then. */
  onSelect(items: string[]): void;
  multipleSelect?: boolean;
  /**
   * Counts in multiple selection alone; without it there is no limit.
   */
  maxItemAllowed?: number;
  /** Stands above the list. */
  guide?: ReactNode;
  searchPlaceholder?: string;
  /** What the list is for, to a screen reader. */
  label?: string;
}

/** A long list to choose from, one entry or several. */
export function ItemSelection(props: ItemSelectionProps) {
  const {
    options,
    selectedItems,
    onSelect,
    multipleSelect = false,
    maxItemAllowed,
    guide,
    searchPlaceholder,
    label,
  } = props;
  // Ties the search field to the list it filters.
  const id = useId();
  const [search, setSearch] = useState('');
  const handleChangeSearchInput = useDebounce(setSearch, PAUSE_IN_TYPING);
  // An empty search matches each label. Chosen entries that the search hides stay in
  // `selectedItems`.
  const filteredOptions = useMemo(
    () => options.filter(({ label }) => label.toLowerCase().includes(search.toLowerCase())),
    [options, search],
  );
  const press = (value: string) => {
    // Pressing the chosen entry again reports it again; a single choice cannot be cleared here.
    if (!multipleSelect) return onSelect([value]);
    // Removal is checked before the limit, so a full selection can still be reduced.
    if (selectedItems.includes(value)) return onSelect(selectedItems.filter(item => item !== value));
    // With a limit of 3 and three entries chosen, pressing a fourth does nothing. Additions go to
    // the end, so the order is that of choosing.
    if (maxItemAllowed === undefined || selectedItems.length < maxItemAllowed) onSelect([...selectedItems, value]);
  };
  return (
    <View style={styles.selection}>
      <SearchInput controls={id} placeholder={searchPlaceholder} onChangeText={handleChangeSearchInput} />
      {guide && (
        <VText type="l4" color="text500">
          {guide}
        </VText>
      )}
      <View id={id} role={LISTBOX} aria-label={label} {...{ 'aria-multiselectable': multipleSelect }}>
        {filteredOptions.map(({ value, label }) => (
          <OptionRow key={value} label={label} isChosen={selectedItems.includes(value)} onPress={() => press(value)} />
        ))}
      </View>
      {filteredOptions.length === 0 && (
        <VText color="text500" align="center">
          {translate('ui_nothing_found')}
        </VText>
      )}
    </View>
  );
}

const styles = StyleSheet.create({ selection: { gap: 12 } });
