import { serverSeconds } from '@/core/clock';
import { ElapsedTime } from './ElapsedTime';

interface Props {
  withdrawal: { created_at_timestamp: number; processed_at_timestamp?: number };
  isUnderWay: boolean;
  hasArrived: boolean;
}

/** How long a withdrawal takes, or took. What waits for its sender or came back has no time that matters. */
export function WithdrawalTime({ withdrawal, isUnderWay, hasArrived }: Props) {
  const { created_at_timestamp: start, processed_at_timestamp: end } = withdrawal;
  if (isUnderWay) return <ElapsedTime duration={calculateProcessingDuration(start)} isCompleted={false} />;
  return hasArrived && end ? <ElapsedTime key="arrived" duration={end - start} isCompleted /> : null;
}

const calculateProcessingDuration = (since: number) => Math.max(serverSeconds() - since, 0);
