/*
 * Draws a conversation as bubbles, with a date label above the first message of each run that
 * falls on the same day. Colours, text types and the date format come from the `chatbox` config.
 * The messages are shown in the order given and nothing is sorted here; the children follow after
 * the last one.
 */
import dayjs from 'dayjs';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Avatar } from './Avatar';
import { useConfig, useConfigColors } from './config/ConfigProvider';
import { getHexColor } from './config/getHexColor';
import { VText } from './VText';

export interface ChatBoxProps {
  /**
   * `id` is the React key, so it must be unique within the list. `time` is read by dayjs as
   * milliseconds since 1970 and shown in local time. `mine` mirrors the row and picks the other
   * bubble colour.
   */
  messages?: { id: string | number; username: string; text: string; mine?: boolean; time: number }[];
  children?: ReactNode;
}

/** What two people said to each other, with the field for the next message as child. */
export function ChatBox({ messages = [], children }: ChatBoxProps) {
  const colors = useConfigColors();
  const config = useConfig('chatbox');
  return (
    <View style={{ backgroundColor: getHexColor(colors, config.backgroundColor) }}>
      {messages.map(({ id, username, text, mine, time }, index) => {
        // The label text also serves as the day's identity: two times count as the same day when
        // they format alike, so the configured format decides how finely messages are grouped.
        const day = dayjs(time).format(config.dateLabelFormat);
        // Undefined for the first message, which therefore always gets a label.
        const before = messages[index - 1];
        // Compares with the previous message only. Days that run A, A, B give labels at the first
        // and third message; A, B, A would show A twice, so the list should be in order of time.
        const isNewDay = !before || day !== dayjs(before.time).format(config.dateLabelFormat);
        return (
          <View key={id}>
            {isNewDay && (
              <VText type={config.dateLabelType} color={config.dateLabelColor} align="center" style={styles.day}>
                {day}
              </VText>
            )}
            <View style={[styles.message, mine && styles.mine]}>
              <Avatar name={username} mine={mine} />
              <View
                style={[
                  styles.bubble,
                  { backgroundColor: getHexColor(colors, mine ? config.myMessageBgColor : config.otherMessageBgColor) },
                ]}
              >
                <VText type={config.usernameLabelType} color={config.usernameLabelColor} bold>
                  {username}
                </VText>
                <VText type={config.messageLabelType} color={config.messageLabelColor} selectable>
                  {text}
                </VText>
                <VText type={config.timeLabelType} color={config.timeLabelColor}>
                  {dayjs(time).format('HH:mm')}
                </VText>
              </View>
            </View>
          </View>
        );
      })}
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  day: { marginVertical: 8 },
  message: { flexDirection: 'row', alignItems: 'flex-end', gap: 8, padding: 8 },
  mine: { flexDirection: 'row-reverse' },
  bubble: { flexShrink: 1, gap: 4, padding: 12, borderRadius: 8 },
});
