/*
 * Shows how long a trade usually takes, with a drawing for each generation. The two older ones
 * format the seconds themselves behind a label, while the newest leaves the wording to
 * `usualTime`. `UsualTime` is exported as well, for rows that have their text ready and need no
 * choice of generation.
 */
import { StyleSheet, View } from 'react-native';
import { formatDurationInSymbols } from '@/core/dates/durations';
import { translate, withColon } from '@/i18n';
import { isWeb } from '@/platform/target';
import { AutoStackedInlineList } from '@/ui/classic/AutoStackedInlineList';
import { PlainText } from '@/ui/classic/PlainText';
import { useLgScreen } from '@/ui/kit/config/screens';
import { VText } from '@/ui/kit/VText';
import { inGenerations } from './generation';
import { usualTime } from './usualTime';

interface TradeCompletionTimeProps {
  /** In seconds. */
  time?: number;
}

/**
 * The default covers only a missing time, which is then formatted as 0 seconds; a null would pass
 * through, and the type rules it out.
 */
const Classic = ({ time = 0 }: TradeCompletionTimeProps) => (
  <AutoStackedInlineList itemSpacing="sm" testID="completion-time">
    <PlainText size={14} color="base-light">
      {withColon(translate('trade_completion_time'))}
    </PlainText>
    <PlainText size={14}>{`~${formatDurationInSymbols(time)}`}</PlainText>
  </AutoStackedInlineList>
);

const V2 = ({ time = 0 }: TradeCompletionTimeProps) => (
  <View style={[styles.row, styles.wrapped]} testID="completion-time">
    <VText type="l5">{withColon(translate('trade_completion_time'))}</VText>
    <VText type="l5" bold>{`~${formatDurationInSymbols(time)}`}</VText>
  </View>
);

/** For rows that are the newest themselves. */
export const UsualTime = ({ text }: { text?: string }) => (
  <VText type={useLgScreen() && isWeb ? 'l4' : 'l5'} color="text500" testID="completion-time">
    {text}
  </VText>
);

/**
 * `usualTime` reads the duration from an offer's field, so the bare number is wrapped in an object
 * of that shape.
 */
const V2Point1 = ({ time = 0 }: TradeCompletionTimeProps) => (
  <UsualTime text={usualTime({ trade_completion_time: time })} />
);

/** How long trades with this offer usually take. */
export const TradeCompletionTime = inGenerations('TradeCompletionTime', {
  classic: Classic,
  v2: V2,
  'v2.1': V2Point1,
});

/**
 * A long label may push the duration onto a second line, where `flex-end` keeps it at the right
 * edge.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 4 },
  wrapped: { flexWrap: 'wrap', justifyContent: 'flex-end' },
});
