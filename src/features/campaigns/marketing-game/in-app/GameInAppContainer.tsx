import { useEffect } from 'react';
import { useDispatch } from 'react-redux';
import { getCurrentCountryCode } from '@/core/env';
import type { PageProps } from '@/navigation';
import { checkUserToRedireact } from '../actions';
import { GameProblem } from './GameProblem';
import { useMarketingGame } from './useMarketingGame';

/** On the website a game is a site of its own: this page only leads there. */
export function GameInAppContainer({ match }: Pick<PageProps, 'match'> & { hasHeader?: boolean }) {
  const dispatch = useDispatch();
  const { url, problem, ask } = useMarketingGame({
    game: match.params.game,
    currentCountryCode: getCurrentCountryCode(),
  });
  const open = () => void (url && dispatch(checkUserToRedireact.request({ url })));
  useEffect(open, [url]);
  return problem ? <GameProblem problem={problem} onRetry={url ? open : ask} /> : null;
}
