/*
 * Draws each row as a round picture with rank, name and profit beneath, centred and wrapping onto
 * further lines when the width runs out. Rows are keyed by name, so names must differ within one
 * week.
 */
import { StyleSheet, View } from 'react-native';
import { disc } from '@/ui/base/disc';
import { VImage } from '@/ui/classic/VImage';
import { COLORS } from '@/ui/kit/config/colors';
import { VText } from '@/ui/kit/VText';
import type { ContestRow } from '../records';
import { profitOf } from './profitOf';

/**
 * Outer width of the disc, border included: the picture inside gets 140 - 2 * 2 = 136, so the
 * border does not cover its edge.
 */
const SIZE = 140;
const BORDER = 2;

/** The best of a week, with their faces. */
export const TopUsers = ({ rows }: { rows: ContestRow[] }) => (
  <View style={styles.row}>
    {rows.map(user => (
      <View key={user.name} style={styles.user}>
        <View style={styles.face}>
          <VImage src={user.avatar_url} width={SIZE - 2 * BORDER} height={SIZE - 2 * BORDER} borderRadius={SIZE / 2} />
        </View>
        <VText bold>{`${user.rank}. ${user.name}`}</VText>
        <VText>{profitOf(user)}</VText>
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: 24 },
  user: { alignItems: 'center', gap: 4 },
  face: { ...disc(SIZE), borderWidth: BORDER, borderColor: COLORS.gray300, overflow: 'hidden' },
});
