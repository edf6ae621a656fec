/*
 * Draws one card for each of the four levels, whether or not the answer mentions it. Labels and
 * currency come from the country's swap data, friends and rewards from the progress handed in.
 */
import { View } from 'react-native';
import { formatNumber } from '@/core/amounts';
import { translate } from '@/i18n';
import { Card } from '@/ui/kit/Card';
import { VText } from '@/ui/kit/VText';
import type { RaceProgress } from './records';
import { swapDataOf } from './swapData';

interface Props {
  progress: RaceProgress[];
  country: string;
}

/** A reward is shown only where the exchange names one. */
export function RaceSteps({ progress, country }: Props) {
  // With the currency split off, the rest holds just the level texts, looked up by level below.
  const { currency, ...labels } = swapDataOf(country);
  return (
    <View>
      {([1, 2, 3, 4] as const).map(level => {
        // A missing level yields 0 friends and an undefined reward; Number turns that into NaN,
        // which is not above 0, so no reward is drawn.
        const { friends_count = 0, reward_amount } = progress.find(step => step.level === level) ?? {};
        return (
          <Card key={level} testID={`race-step-${level}`}>
            <VText type="h6">{labels[`level${level}`]}</VText>
            <VText color="text600">{translate('race_friends', { count: friends_count })}</VText>
            {Number(reward_amount) > 0 && (
              <VText bold color="green600">
                {translate('race_reward', { amount: formatNumber(reward_amount) + currency })}
              </VText>
            )}
          </Card>
        );
      })}
    </View>
  );
}
