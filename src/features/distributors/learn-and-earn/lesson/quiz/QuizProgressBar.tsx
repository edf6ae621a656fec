import { ProgressBar } from '@/ui/classic/ProgressBar';
import { VText } from '@/ui/kit/VText';

/** How many questions are answered. */
export const QuizProgressBar = ({ current, total }: { current: number; total: number }) => (
  <ProgressBar
    testID="progress-container"
    size="none"
    color="success"
    bgColor="gray600"
    roundCorners={false}
    value={total > 0 ? (current / total) * 100 : 0}
  >
    <VText size={16} align="center" color="white">{`${current}/${total}`}</VText>
  </ProgressBar>
);
