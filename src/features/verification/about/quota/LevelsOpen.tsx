/*
 * Lists in a card what levels 0, 1 and 2 open, and puts level 1B between them where the server has
 * it switched on. The texts are fixed words; nothing depends on who reads them.
 */
import { useServerEnv } from '@/core/env';
import { translate } from '@/i18n';
import { Card } from '@/ui/kit/Card';
import { VText } from '@/ui/kit/VText';
import { Fact, Facts } from '@/ui/shared/Facts';

/** What somebody can do at the first levels: the reason to verify anything. */
export function LevelsOpen() {
  // Falls back to false, so the row for 1B is left out unless the server names it.
  const hasLevelBetween = useServerEnv('level_1b_enabled', false);
  return (
    <Card style={{ gap: 8 }}>
      <VText type="h6" heading={2}>
        {translate('kyc_levels_open')}
      </VText>
      <Facts>
        <Fact label={translate('level_name', { level: 0 })}>{translate('kyc_level_0_opens')}</Fact>
        <Fact label={translate('level_name', { level: 1 })}>{translate('kyc_level_1_opens')}</Fact>
        {hasLevelBetween && (
          <Fact label={translate('level_name', { level: '1B' })}>{translate('kyc_level_1b_opens')}</Fact>
        )}
        <Fact label={translate('level_name', { level: 2 })}>{translate('kyc_level_2_opens')}</Fact>
      </Facts>
    </Card>
  );
}
