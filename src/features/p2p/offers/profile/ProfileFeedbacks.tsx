/*
 * Draws an icon with a count for each kind of judgement that somebody has received, or a line of
 * text if there is none.
 */
import { StyleSheet, View } from 'react-native';
import { formatNumber } from '@/core/amounts';
import { translate } from '@/i18n';
import { IconWithText } from '@/ui/classic/IconWithText';
import { VText } from '@/ui/kit/VText';

/**
 * This is also the order on the screen. Each word is part of an icon name and of a translation
 * key, so another one needs both.
 */
const judgements = ['positive', 'neutral', 'negative'] as const;

type ProfileFeedbacksProps = Record<(typeof judgements)[number], number>;

/** How many judged somebody well, so-so and badly. */
export function ProfileFeedbacks(counts: ProfileFeedbacksProps) {
  // Zeros drop out: counts of 7, 0 and 1 leave positive and negative.
  const given = judgements.filter(judgement => counts[judgement] > 0);
  if (given.length === 0) return <VText color="text500">{translate('noFeedbacks')}</VText>;
  return (
    <View style={styles.row}>
      {given.map(judgement => (
        <IconWithText
          key={judgement}
          icon={`emo-${judgement}-active`}
          iconProps={{ size: 32, accessibilityLabel: translate(`trader_${judgement}`) }}
        >
          {`x ${formatNumber(counts[judgement])}`}
        </IconWithText>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({ row: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 20, rowGap: 8 } });
