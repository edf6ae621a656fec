/*
 * Shows a list of points in one of four states: failed, still loading, empty, or filled with rows.
 * Earned and spent points share it and differ in the sign and in the words for an empty list.
 */
import { StyleSheet, View } from 'react-native';
import { formatNumber } from '@/core/amounts';
import { formatDateString } from '@/core/dates';
import { beforeValue, translate } from '@/i18n';
import { COLORS } from '@/ui/kit/config/colors';
import { EmptyBox } from '@/ui/kit/EmptyBox';
import { VText } from '@/ui/kit/VText';
import { LoadFailed } from '@/ui/shared/states/LoadFailed';
import { Skeleton } from '@/ui/shared/states/Skeleton';
import type { LaeCredit } from './records';

export interface CreditListProps {
  /** Absent until they have come. */
  laeCredits?: LaeCredit[];
  /**
   * The message itself; its presence is what selects the failed state.
   */
  error?: string;
  /**
   * Called by the retry button of the failed state.
   */
  onReload(): void;
}

interface Props extends CreditListProps {
  /**
   * Put before the amount as it comes: '+' with a credit of 50 reads "Points: +50".
   */
  sign: '+' | '-';
  /** Said when there are none. */
  none: string;
}

/** Points that came or went, with the reason. */
export function CreditsList({ laeCredits, error, onReload, sign, none }: Props) {
  // The error has to be looked at first: a failed list has no `laeCredits` either, and would
  // otherwise show the skeleton for good.
  if (error) return <LoadFailed message={error} onReload={onReload} />;
  // Absent means not here yet, while an empty array means an answer with nothing in it.
  if (!laeCredits) return <Skeleton rows={3} />;
  if (laeCredits.length === 0) return <EmptyBox title={none} />;
  return (
    <View testID="credits" style={styles.list}>
      {laeCredits.map(({ id, reason, created_at, credit }) => (
        <View key={id} style={styles.row}>
          <View style={styles.words}>
            <VText>{reason}</VText>
            <VText type="l5" color="text500">
              {formatDateString(created_at)}
            </VText>
          </View>
          <VText bold>{`${beforeValue(translate('credit_user_points'))}${sign}${formatNumber(credit)}`}</VText>
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  list: { backgroundColor: COLORS.white, borderRadius: 4 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 16,
    padding: 16,
    borderBottomWidth: 1,
    borderBottomColor: COLORS.gray100,
  },
  words: { flex: 1, gap: 4 },
});
