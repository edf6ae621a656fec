/*
 * Draws the table of levels from the profile in the store, one row per level in the order
 * received. The level to be marked comes from the caller and not from that profile, so the two
 * have to belong together.
 */
import { useSelector } from 'react-redux';
import { formatNumber } from '@/core/amounts';
import { inPercent, translate } from '@/i18n';
import { VTable } from '@/ui/classic/VTable';
import { VText } from '@/ui/kit/VText';
import { selectMlmProfile } from '../slice';

/** What each level asks for and brings; the reader's own is marked. */
export function DistributorLevelsTable({ currentLevel }: { currentLevel?: number }) {
  // A profile without levels leaves the heading row standing alone.
  const { levels = [] } = useSelector(selectMlmProfile).profile;
  return (
    <VTable>
      <VTable.Row>
        <VTable.Head first>{translate('level')}</VTable.Head>
        <VTable.Head align="right">{translate('distributor_profit_value')}</VTable.Head>
        <VTable.Head last align="right">
          {translate('commission_percentage')}
        </VTable.Head>
      </VTable.Row>
      {levels.map(({ level, profit_value, commission_percentage }) => {
        // Either false or the text props of the marked row; spreading false adds nothing. With
        // currentLevel 2, level 1 stays plain and level 2 turns bold and coloured; undefined
        // matches no level.
        const own = level === currentLevel && ({ bold: true, color: 'primaryA' } as const);
        return (
          <VTable.Row key={level}>
            <VTable.Data>
              <VText {...own}>{own ? translate('distributor_own_level', { level }) : level}</VText>
            </VTable.Data>
            <VTable.Data alignItems="flex-end">
              <VText {...own}>{formatNumber(profit_value)}</VText>
            </VTable.Data>
            <VTable.Data alignItems="flex-end">
              <VText {...own}>{inPercent(commission_percentage)}</VText>
            </VTable.Data>
          </VTable.Row>
        );
      })}
    </VTable>
  );
}
