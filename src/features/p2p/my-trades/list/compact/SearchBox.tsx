/*
 * Draws the search field with its cancel button. Typing is passed on through a debounce of 500 ms,
 * so that a search does not start with every letter.
 */
import { StyleSheet, View } from 'react-native';
import { useDebounce } from '@/core/hooks';
import { translate } from '@/i18n';
import { Icon } from '@/ui/classic/Icon';
import { Button } from '@/ui/kit/Button';
import { DashedLine } from '@/ui/kit/DashedLine';
import { Input } from '@/ui/kit/Input';

interface SearchBoxProps {
  /** What was looked for before. */
  searchText?: string;
  /** Told once nobody has typed for a moment. */
  onSearchTextChange(text: string): void;
  /**
   * Pressed to cancel. The box only reports it, and closing and clearing are up to the owner.
   */
  onToggleSearch(): void;
}

/**
 * The field is given its text as a default value and keeps what is typed itself, so a search
 * result coming back does not disturb somebody who types on.
 */
export const SearchBox = ({ searchText, onSearchTextChange, onToggleSearch }: SearchBoxProps) => (
  <View>
    <View style={styles.row}>
      <View style={styles.field}>
        <Input
          autoFocus
          defaultValue={searchText}
          testID="search-trade-input"
          left={<Icon icon="search" size={20} color="text500" />}
          placeholder={translate('trade_search')}
          accessibilityLabel={translate('trade_search')}
          onChangeText={useDebounce(onSearchTextChange, 500)}
        />
      </View>
      <Button type="text" title={translate('button_cancel')} onPress={onToggleSearch} />
    </View>
    <DashedLine />
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8, paddingVertical: 8 },
  field: { flex: 1 },
});
