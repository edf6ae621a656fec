/*
 * Sums up the levels as a heading, a sentence about what comes next, and a bar with a count. The
 * heading takes its level from the current user, while bar and count come from the items, so the
 * two rest on separate sources.
 */
import { StyleSheet, View } from 'react-native';
import { useCurrentUser } from '@/core/session';
import { translate } from '@/i18n';
import { ProgressBar } from '@/ui/classic/ProgressBar';
import { Icon } from '@/ui/kit/Icon';
import { VText } from '@/ui/kit/VText';
import { RootLink } from '@/ui/shared/RootLink';
import { levelCode } from '../levelCode';
import { isProved, type LevelItem } from './levels';
import { summaryOf } from './summary';

/** The user's level, what comes next, and how much is done. */
export function HowFar({ items }: { items: LevelItem[] }) {
  const user = useCurrentUser();
  const level = levelCode(user?.level);
  // Counts proved items wherever they stand in the list: with two of five proved, done is 2 and
  // the bar gets 2 / 5 * 100 = 40. An empty list would make that NaN, but levelsOf returns at
  // least five items.
  const done = items.filter(isProved).length;
  const next = summaryOf(items, user);
  const count = translate('kyc_done_count', { done, all: items.length });
  return (
    <View>
      <VText type="h4" heading={2}>
        {translate('kyc_at_level', { level })}
      </VText>
      <View role="status" style={styles.next}>
        {next && <VText color="text600">{next}</VText>}
      </View>
      <ProgressBar size="xs" bgColor="gray200" value={(done / items.length) * 100} />
      <View style={styles.below}>
        <VText type="l5" color="text500">
          {count}
        </VText>
        <RootLink isTarget to={{ type: 'root.kyc.quota' }}>
          <View style={styles.limits}>
            <VText type="l4" bold color="primaryA">
              {translate('kyc_quota_title')}
            </VText>
            <Icon name="chevron-right" size={16} color="primaryA" />
          </View>
        </RootLink>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  next: { marginTop: 4, marginBottom: 12 },
  below: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', marginTop: 8 },
  limits: { flexDirection: 'row', alignItems: 'center', gap: 2 },
});
