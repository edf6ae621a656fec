import { useEffect, useState } from 'react';
import { proof } from '@/core/http';
import { translate } from '@/i18n';
import { VText } from '@/ui/kit/VText';

/** After this long, in ms, people begin to wonder. */
const LONG = 4000;

/** Says that a command whose answer is late is neither lost nor to be given again. A question for a code waits for its reader. */
export function CommandUnderWay({ isRunning }: { isRunning: boolean }) {
  const [isLate, setIsLate] = useState(false);
  useEffect(() => {
    setIsLate(false);
    if (!isRunning) return;
    const timer = setInterval(() => setIsLate(!proof.isAsking), LONG);
    return () => clearInterval(timer);
  }, [isRunning]);
  if (!isLate) return null;
  return (
    <VText type="l4" color="text600" align="center" testID="command-under-way">
      {translate('trade_command_under_way')}
    </VText>
  );
}
