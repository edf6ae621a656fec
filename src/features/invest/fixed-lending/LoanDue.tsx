import { useMemo } from 'react';
import { View } from 'react-native';
import { serverNow } from '@/core/clock';
import { formatDateTime, formatDurationInWords } from '@/core/dates';
import { translate } from '@/i18n';
import { useTimeLeft } from '@/ui/base/timers';
import { VText } from '@/ui/kit/VText';
import { Content } from './Content';

/** By when a loan has to be paid back (in Unix seconds), how far away that is, and what happens otherwise. */
export function LoanDue({ at }: { at: number }) {
  const left = useTimeLeft(useMemo(() => at * 1000 - serverNow(), [at]));
  return (
    <View style={{ gap: 8 }}>
      <Content text={translate('fixed_lending_due')} value={formatDateTime(at)} />
      <Content text={translate('fixed_lending_time_left')} value={formatDurationInWords(left / 1000) ?? ''} />
      <VText type="l4" color="text600">
        {translate('fixed_lending_late')}
      </VText>
    </View>
  );
}
