/*
 * Draws one leader board as a titled table with rank, name and profit, and for teams also the
 * number of members. It neither sorts nor ranks: rows appear in the order given, with the rank
 * each one carries.
 */
import { StyleSheet, View } from 'react-native';
import { translate } from '@/i18n';
import { VTable } from '@/ui/classic/VTable';
import { VText } from '@/ui/kit/VText';
import type { ContestRow } from '../records';
import { profitOf } from './profitOf';

interface Props {
  title: string;
  /**
   * Names serve as React keys, so they have to be unique within a board. Without rows only the
   * heading line is left.
   */
  rows: ContestRow[];
  /** They have members. */
  isOfTeams?: boolean;
}

/**
 * isOfTeams adds the members column to the head and to each row alike; changing just one would
 * shift the cells against their headings.
 */
export const Board = ({ title, rows, isOfTeams = false }: Props) => (
  <View style={styles.board}>
    <VText heading={3} type="h5">
      {title}
    </VText>
    <VTable fullWidth>
      <VTable.Row>
        <VTable.Head first>#</VTable.Head>
        <VTable.Head flex={3}>{translate('investment_contest_board_name')}</VTable.Head>
        {isOfTeams && <VTable.Head flex={3}>{translate('investment_contest_board_members')}</VTable.Head>}
        <VTable.Head last flex={3}>
          {translate('investment_contest_board_profit')}
        </VTable.Head>
      </VTable.Row>
      {rows.map(row => (
        <VTable.Row key={row.name} testID="contest-row">
          <VTable.Data first>{row.rank}</VTable.Data>
          <VTable.Data flex={3}>{row.name}</VTable.Data>
          {isOfTeams && <VTable.Data flex={3}>{row.members_count}</VTable.Data>}
          <VTable.Data last flex={3}>
            {profitOf(row)}
          </VTable.Data>
        </VTable.Row>
      ))}
    </VTable>
  </View>
);

const styles = StyleSheet.create({ board: { gap: 12 } });
