import { toUpperCase } from '@/core/amounts';
import { translate } from '@/i18n';
import { DistributorLevelsTable } from './DistributorLevelsTable';
import { MoreDetails } from './MoreDetails';

/** The way to the levels, for whoever has one. */
export const LevelsDetails = ({ currentLevel }: { currentLevel?: number }) =>
  currentLevel !== undefined && (
    <MoreDetails title={toUpperCase(translate('commission_percentage_detail'))}>
      <DistributorLevelsTable currentLevel={currentLevel} />
    </MoreDetails>
  );
