/*
 * Explains the active tab in three cards, whose texts and icons are picked by type and step
 * number. It reads the same store value as the coin list, so switching the tab there changes the
 * steps here.
 */
import { StyleSheet, View } from 'react-native';
import { translate } from '@/i18n';
import { COLORS } from '@/ui/kit/config/colors';
import { VText } from '@/ui/kit/VText';
import { useLendingActiveTab } from '..';
import { CardStep } from './CardStep';

/**
 * Ordered by step: index 0 belongs to step 1, so step 2 of borrow gets 'bank'.
 */
const icons = { supply: ['dollar', 'lending', 'wallet'], borrow: ['lending', 'bank', 'check-circle'] } as const;

/** How lending and borrowing go, in three steps each. */
export function HowTo() {
  // Any tab other than borrow shows the supply steps, which keeps type within the keys of icons.
  const type = useLendingActiveTab() === 'borrow' ? 'borrow' : 'supply';
  return (
    <View style={styles.part}>
      <VText heading={2} type="h4">
        {translate(`lending_how_to_${type}`)}
      </VText>
      <View style={styles.steps}>
        {([1, 2, 3] as const).map(step => (
          <CardStep
            key={step}
            icon={icons[type][step - 1] ?? ''}
            name={translate(`lending_how_to_${type}_step_${step}`)}
            description={translate(`lending_how_to_${type}_step_${step}_text`)}
          />
        ))}
      </View>
      {type === 'borrow' && (
        <View style={styles.note}>
          <VText align="center">{translate('lending_how_to_borrow_step_3_foot_note')}</VText>
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  part: { gap: 16, marginTop: 16 },
  steps: { flexDirection: 'row', flexWrap: 'wrap', gap: 16 },
  note: { padding: 12, borderRadius: 24, backgroundColor: COLORS.yellow50 },
});
