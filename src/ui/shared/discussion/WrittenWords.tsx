import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { timeAgo } from '@/core/dates';
import { Avatar } from '@/ui/kit/Avatar';
import { VText } from '@/ui/kit/VText';
import { RootLink } from '../RootLink';

interface Props {
  username: string;
  content: string;
  /** Shows only the beginning. */
  lines?: number;
  /** In unix seconds. */
  writtenAt: number;
  /** Said where it waits to be read by us. */
  pendingNote?: ReactNode;
}

/** Who wrote what. It is a text and nothing else, whatever was typed. */
export const WrittenWords = ({ username, content, lines, writtenAt, pendingNote }: Props) => (
  <View style={styles.entry}>
    <Avatar name={username} />
    <View style={styles.words}>
      <View style={styles.head}>
        <RootLink variant="base" to={{ type: 'root.profile', payload: { username } }}>
          <VText bold>{username}</VText>
        </RootLink>
        <VText type="l5" color="text500">
          {timeAgo(writtenAt)}
        </VText>
      </View>
      <VText type="l2" numberOfLines={lines}>
        {content}
      </VText>
      {pendingNote && (
        <VText type="l5" color="text500">
          {pendingNote}
        </VText>
      )}
    </View>
  </View>
);

const styles = StyleSheet.create({
  entry: { flexDirection: 'row', gap: 12 },
  words: { flex: 1, gap: 4 },
  head: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'baseline', columnGap: 8 },
});
