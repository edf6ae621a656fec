import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { translate } from '@/i18n';
import { disc } from '@/ui/base/disc';
import { COLORS } from '@/ui/kit/config/colors';
import { Icon } from '@/ui/kit/Icon';
import { VText } from '@/ui/kit/VText';
import { StatusLabel } from '../StatusLabel';
import { isProved, type LevelItem } from './levels';

interface LevelComponentProps {
  item: LevelItem;
  /** Its number among all that can be proved: not every level takes one step. */
  step: number;
  /** It is what the user does next. */
  isNext: boolean;
  /** What can be done about it. */
  children?: ReactNode;
}

/** One level: what has to be proved for it, and how that stands. */
export const LevelComponent = ({ item, step, isNext, children }: LevelComponentProps) => (
  <View testID={item.verifyFor} style={styles.row}>
    <Mark item={item} step={step} isNext={isNext} />
    <View style={styles.words}>
      <VText type="l5" color="text500">
        {translate('kyc_gives_level', { level: item.level })}
      </VText>
      <VText bold>{item.levelTitle}</VText>
    </View>
    <View style={styles.state}>
      <View>
        <StatusLabel status={item.status} />
      </View>
      <View>{children}</View>
    </View>
  </View>
);

function Mark({ item, step, isNext }: Omit<LevelComponentProps, 'children'>) {
  if (isProved(item))
    return (
      <View style={[styles.mark, { backgroundColor: COLORS.green500 }]}>
        <Icon name="check" size={18} color="white" />
      </View>
    );
  return (
    <View style={[styles.mark, { backgroundColor: isNext ? COLORS.primaryA : COLORS.gray200 }]}>
      <VText type="l2" bold color={isNext ? 'white' : 'text600'}>
        {step}
      </VText>
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    // As high with two lines of words as with one.
    minHeight: 72,
    paddingVertical: 7,
    borderTopWidth: 1,
    borderTopColor: COLORS.gray100,
  },
  mark: { ...disc(40), flexShrink: 0 },
  words: { flex: 1 },
  state: { alignItems: 'flex-end', gap: 4, flexShrink: 1 },
});
