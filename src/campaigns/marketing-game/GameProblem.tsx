/*
 * Turns each kind of problem into its message, with a retry where one is offered.
 */
import { translate } from '@/i18n';
import { LoadFailed } from '@/ui/shared';

interface Props {
  problem: 'failed' | 'refused' | 'unknown';
  onRetry(): void;
}

/** Why there is no game to be seen. */
export function GameProblem({ problem, onRetry }: Props) {
  // An unknown game gets no reload handler, while the other two problems do.
  if (problem === 'unknown') return <LoadFailed message={translate('game_unknown')} />;
  const message = translate(problem === 'failed' ? 'fetching_data_error' : 'game_refused');
  return <LoadFailed message={message} onReload={onRetry} />;
}
