/*
 * Lays out one applicant: the name with a note below it, and the commands beside them. It decides
 * nothing itself; the rows for the different statuses pass in their own note and buttons.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { COLORS } from '@/ui/kit/config/colors';
import { VText } from '@/ui/kit/VText';

interface Props {
  username: string;
  note: ReactNode;
  /** What can be done. Long words go below the name. */
  children: ReactNode;
}

export const ApplicantRow = ({ username, note, children }: Props) => (
  <View testID={`applicant-${username}`} style={styles.row}>
    <View style={styles.person}>
      <VText type="h4">{username}</VText>
      {note}
    </View>
    <View style={styles.commands}>{children}</View>
  </View>
);

/**
 * The person's part grows and so pushes the commands to the far edge. Wrapping lets them drop to a
 * line of their own when both don't fit.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    gap: 12,
    paddingVertical: 12,
    borderTopWidth: 1,
    borderTopColor: COLORS.gray100,
  },
  person: { flexGrow: 1, flexShrink: 1, gap: 4 },
  commands: { flexDirection: 'row', gap: 8 },
});
