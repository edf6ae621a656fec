/*
 * Shows a table of what earns points and how many each thing brings. The rows are fixed here,
 * while the amounts come from the server's settings, so a changed amount needs no change in this
 * table.
 */
import { formatNumber } from '@/core/amounts';
import { useServerEnv } from '@/core/env';
import { beforeValue, translate } from '@/i18n';
import { VTable } from '@/ui/classic/VTable';
import { VText } from '@/ui/kit/VText';

/**
 * Each pair is a translation key and the key of its weight; their order is that of the rows. Both
 * are looked up exactly as spelled.
 */
const MERITS = [
  ['credit_user_complete_lession', 'UserMlmLesson'],
  ['credit_user_complete_lession_approved_enlightenement', 'LaeSharing'],
  ['credit_user_complete_lession_approved_question', 'QuestionLaeSharing'],
] as const;

/** How many points there are for what. */
export function CreditPointsTable() {
  const weights = useServerEnv('lae_credit_weights');
  // Without weights there would be nothing to read the amounts from, so the whole table is left
  // out.
  if (!weights) return null;
  return (
    <VTable fullWidth testID="credit-points">
      <VTable.Row>
        <VTable.Head flex={3}>{translate('credit_user_how_to_get_points')}</VTable.Head>
        <VTable.Head flex={2} align="center">
          {translate('credit_user_points_will_be_received')}
        </VTable.Head>
      </VTable.Row>
      {MERITS.map(([merit, kind]) => (
        <VTable.Row key={kind}>
          <VTable.Data flex={3}>{translate(merit)}</VTable.Data>
          <VTable.Data flex={2} alignItems="center">
            <VText bold>{`${beforeValue(translate('credit_user_points'))}${formatNumber(weights[kind])}`}</VText>
          </VTable.Data>
        </VTable.Row>
      ))}
    </VTable>
  );
}
