/*
 * Shows the level in a row, with an explanation below it whose link opens the table of all levels
 * in a dialog. Whether the dialog is open is kept here, and both the link and the dialog change
 * it.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { toUpperCase } from '@/core/amounts';
import { translate } from '@/i18n';
import { Link } from '@/ui/kit/Link';
import { VText } from '@/ui/kit/VText';
import { DistributorLevelsTable } from './DistributorLevelsTable';
import { InfoDialog } from './InfoDialog';
import { LabelValueRow } from './LabelValueRow';

/** The level, and where it comes from. */
export function DistributorLevel({ currentLevel }: { currentLevel?: number }) {
  const [isOpened, setOpened] = useState(false);
  // The link is handed to the translation as a value, so each language places it where its
  // sentence needs it. A missing level reads as 0 in the row, but reaches the table as undefined
  // and marks nothing there.
  const linkToLevelsTable = <Link onPress={() => setOpened(true)}>{translate('distributor_levels_table')}</Link>;
  return (
    <>
      <LabelValueRow testID="distributor-level" label={translate('level')} value={currentLevel ?? 0} />
      <VText color="text500" style={styles.explanation}>
        {translate('distributor_level_explanation', { linkToLevelsTable })}
      </VText>
      <InfoDialog
        isOpened={isOpened}
        title={toUpperCase(translate('commission_percentage_detail'))}
        body={<DistributorLevelsTable currentLevel={currentLevel} />}
        onClose={() => setOpened(false)}
      />
    </>
  );
}

const styles = StyleSheet.create({ explanation: { paddingBottom: 8 } });
