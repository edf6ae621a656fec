/*
 * Holds the draft of a message in local state and hands it to `onSend` when it is submitted. The
 * keyboard's submit key and the round button both go through the same `send`, so they follow the
 * same rules. The parent sees only finished messages, not the typing.
 */
import { useState } from 'react';
import { Pressable, StyleSheet, TextInput, View } from 'react-native';
import { translate } from '@/i18n/translate';
import { disc } from '../base/disc';
import { Glyph } from '../base/Glyph';
import { useConfig, useConfigColors } from './config/ConfigProvider';
import { getHexColor } from './config/getHexColor';

export interface ChatInputProps {
  placeholder?: string;
  onSend?(text: string): void;
}

/** The field for the next message. */
export function ChatInput({ placeholder, onSend }: ChatInputProps) {
  const colors = useConfigColors();
  const config = useConfig('chatbox');
  const [text, setText] = useState('');
  // Reads the draft of the current render, as the function is made anew each time `text` changes.
  const send = () => {
    // A draft of nothing but spaces is not sent, and it stays in the field as typed.
    if (!text.trim()) return;
    // Spaces around the message are dropped, those within it stay: "  hi you " goes out as "hi
    // you".
    onSend?.(text.trim());
    // Empties the field right after the call, without waiting for a result; if `onSend` throws,
    // this line is not reached and the draft remains.
    setText('');
  };
  return (
    <View style={styles.row}>
      <TextInput
        value={text}
        onChangeText={setText}
        onSubmitEditing={send}
        placeholder={placeholder}
        aria-label={placeholder}
        placeholderTextColor={getHexColor(colors, config.placeholderTextColor)}
        style={[styles.field, { borderColor: getHexColor(colors, config.inputBorderColor) }]}
      />
      <Pressable
        role="button"
        aria-label={translate('ui_send')}
        onPress={send}
        style={[disc(44), { backgroundColor: getHexColor(colors, config.inputButtonBgColor) }]}
      >
        <Glyph name="send" size={20} color={getHexColor(colors, config.sendIconColor)} />
      </Pressable>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 8, padding: 8 },
  field: { flex: 1, minHeight: 44, paddingHorizontal: 12, borderWidth: 1, borderRadius: 22, fontSize: 14 },
});
