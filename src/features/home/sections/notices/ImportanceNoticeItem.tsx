/*
 * Draws one slide of the notice band as a button: a bullhorn, the message cut to one line, and its
 * place among the others. Pressing it is left to the parent, which opens the dialog with the full
 * texts.
 */
import { Pressable, StyleSheet } from 'react-native';
import type { NoticeMessage } from '@/navigation/notices';
import { Container } from '@/ui/base/Container';
import { plainText } from '@/ui/base/html/parseHtml';
import { colorValue } from '@/ui/base/palette';
import { SIGNALS } from '@/ui/base/signals';
import { ALERT_VARIANTS } from '@/ui/classic/Alert';
import { Icon } from '@/ui/kit/Icon';
import { VText } from '@/ui/kit/VText';

interface Props {
  item: NoticeMessage;
  /**
   * Counts from 0, while the reader sees it from 1: index 0 of 3 reads "1/3".
   */
  index: number;
  total: number;
  onPress(): void;
}

/** A notice in one line, without its markup, and which of all it is. */
export function ImportanceNoticeItem({ item, index, total, onPress }: Props) {
  // Looking the class up among the known variants keeps an unknown one from reaching `SIGNALS`,
  // where it would have no colours; it is shown as `info`.
  const { color, background } = SIGNALS[ALERT_VARIANTS.find(one => one === item.bootstrap_class) ?? 'info'];
  return (
    <Container>
      <Pressable role="button" onPress={onPress} style={[styles.notice, { backgroundColor: colorValue(background) }]}>
        <Icon name="bullhorn" size={20} color={color} />
        <VText numberOfLines={1} style={styles.words}>
          {plainText(item.message)}
        </VText>
        <VText bold align="right">{`${index + 1}/${total}`}</VText>
      </Pressable>
    </Container>
  );
}

const styles = StyleSheet.create({
  notice: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 44,
    paddingHorizontal: 12,
    borderRadius: 4,
  },
  words: { flex: 1 },
});
