import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { translate } from '@/i18n';
import { Surface, type SurfaceProps } from '@/ui/base/Surface';
import { Icon } from '@/ui/classic/Icon';
import { COLORS } from '@/ui/kit/config/colors';
import { useLgScreen, useXlScreen } from '@/ui/kit/config/screens';
import { VText } from '@/ui/kit/VText';
import type { useOwnTask } from '../../trade-room';
import type { TradeWithRole } from '../../trade-room/records';
import { TimeRemaining } from './TimeRemaining';

interface TradeFrameProps extends Pick<SurfaceProps, 'testID' | 'onPress' | 'isShortcut'> {
  tradeWithRole: TradeWithRole;
  task: ReturnType<typeof useOwnTask>;
  /** The facts say already how long there is. */
  saysTime?: boolean;
  /** It has the width of the page to itself. */
  isRow?: boolean;
  children: ReactNode;
}

/**
 * What every trade of a list looks like: its side's colour, its facts, and where its reader has to act, what to do and how
 * long there is. That stands below the facts, or where there is room at their end.
 */
export function TradeFrame({ tradeWithRole, task, saysTime, isRow, children, ...press }: TradeFrameProps) {
  const isLarge = useLgScreen();
  const isLargest = useXlScreen();
  const isWide = isRow ? isLarge : isLargest;
  return (
    <Surface
      {...press}
      hoverColor={COLORS.violet40}
      style={[styles.card, isWide && styles.wide, tradeWithRole.role === 'buyer' ? styles.buying : styles.selling]}
    >
      <View style={isWide && styles.facts}>{children}</View>
      {task && (
        <View style={[styles.task, isWide && (isRow && isLargest ? styles.wideTask : styles.besideTask)]}>
          <View style={styles.words}>
            <VText type="l3" bold color="primaryA" style={styles.shrinks}>
              {translate(task.textKey)}
            </VText>
            {task.deadline !== undefined && !saysTime && <TimeRemaining deadline={task.deadline} />}
          </View>
          <Icon icon="right" size={16} color="primaryA" />
        </View>
      )}
    </Surface>
  );
}

const styles = StyleSheet.create({
  card: { borderLeftWidth: 4, borderRadius: 4, backgroundColor: COLORS.white, overflow: 'hidden' },
  buying: { borderLeftColor: COLORS.green500 },
  selling: { borderLeftColor: COLORS.red500 },
  wide: { flexDirection: 'row', minHeight: 64 },
  facts: { flexGrow: 1, flexShrink: 1, flexBasis: 0, justifyContent: 'center' },
  task: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    minHeight: 44,
    paddingVertical: 8,
    paddingHorizontal: 12,
    backgroundColor: COLORS.violet50,
  },
  besideTask: { width: 228, paddingHorizontal: 16 },
  wideTask: { width: 364, paddingHorizontal: 16 },
  words: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    flexGrow: 1,
    flexShrink: 1,
    columnGap: 8,
  },
  shrinks: { flexShrink: 1 },
});
