/*
 * Offers the search field in two forms: a real text input with an icon over its left end, and a
 * button that only looks like one. GlobalSearchInput turns asPlaceHolder into a field that cannot
 * be edited and whose touch leads to the search page, and leaves the drawing to
 * GlobalSearchInputView. None of them keeps the typed text; it goes up to the caller through the
 * callbacks.
 */
import { Pressable, StyleSheet, Text, TextInput, View } from 'react-native';
import { withComponentMemo } from '@/ui/base/withComponentMemo';
import { useTexts } from '../../core/hooks';
import { SvgIcon } from '../../core/SvgIcon';

const COLOR = '#5A5366';

interface ViewProps {
  /**
   * Hangs on the start of a touch in the field and on a press of the icon, so both lead the same
   * way.
   */
  onPress?: () => void;
  /**
   * Gets the text out of the native event, so a caller need not have followed onChangeText.
   */
  onSubmitEditing?: (text: string) => void;
  onChangeText?: (text: string) => void;
  /**
   * Turned round into the input's editable; when left out, the field can be typed in.
   */
  readOnly?: boolean;
  autoFocus?: boolean;
}

export const GlobalSearchInputView = withComponentMemo(
  ({ onPress, onSubmitEditing, onChangeText, readOnly, autoFocus }: ViewProps) => {
    const t = useTexts();
    return (
      <View style={styles.field}>
        <TextInput
          testID="global-search-input"
          aria-label={t('global_search_placeholder')}
          placeholder={t('global_search_placeholder')}
          placeholderTextColor={COLOR}
          autoCapitalize="none"
          returnKeyType="search"
          editable={!readOnly}
          autoFocus={autoFocus}
          onTouchStart={onPress}
          onChangeText={onChangeText}
          onSubmitEditing={({ nativeEvent }) => onSubmitEditing?.(nativeEvent.text)}
          style={styles.input}
        />
        <Pressable aria-hidden onPress={onPress} style={styles.icon}>
          <SvgIcon name="search" width={16} height={16} color={COLOR} />
        </Pressable>
      </View>
    );
  },
  'GlobalSearchInputView',
);

interface Props {
  /** The field only leads to the search. */
  asPlaceHolder?: boolean;
  autoFocus?: boolean;
  /**
   * Called only with asPlaceHolder set; touching a field meant for typing does not call it.
   */
  onGoToGlobalSearchPage?: () => void;
  onSubmitEditing?: (text: string) => void;
  onChangeText?: (text: string) => void;
}

export const GlobalSearchInput = withComponentMemo(
  ({ asPlaceHolder = false, autoFocus = false, onGoToGlobalSearchPage, ...typing }: Props) => (
    <GlobalSearchInputView
      {...typing}
      readOnly={asPlaceHolder}
      autoFocus={autoFocus}
      onPress={() => asPlaceHolder && onGoToGlobalSearchPage?.()}
    />
  ),
  'GlobalSearchInput',
);

/** Looks like the field, and is a button. */
export const SearchInputPlaceholder = withComponentMemo(({ onPress }: { onPress: () => void }) => {
  const t = useTexts();
  return (
    <Pressable role="button" onPress={onPress} style={[styles.field, styles.placeholder]}>
      <View style={styles.icon}>
        <SvgIcon name="search" width={16} height={16} color={COLOR} />
      </View>
      <Text numberOfLines={1} style={[styles.input, styles.placeholderText]}>
        {t('global_search_placeholder')}
      </Text>
    </Pressable>
  );
}, 'SearchInputPlaceholder');

/**
 * Some of these numbers belong together. The icon's box is 32 wide and the input's left padding is
 * 32, so text begins where the icon ends. The field is at most 28 high with a radius of 14, half
 * of that, which rounds its ends fully.
 */
const styles = StyleSheet.create({
  field: { flex: 1, maxHeight: 28, borderRadius: 14, justifyContent: 'center', backgroundColor: '#FFFFFF' },
  input: { height: 28, paddingVertical: 0, paddingLeft: 32, paddingRight: 12, fontSize: 14, color: '#1D1627' },
  icon: { position: 'absolute', left: 0, top: 0, bottom: 0, width: 32, alignItems: 'center', justifyContent: 'center' },
  placeholder: { opacity: 0.6 },
  placeholderText: { lineHeight: 28 },
});
