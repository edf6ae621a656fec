import { useEffect } from 'react';
import { useDispatch } from 'react-redux';
import { getCurrentCountryCode } from '@/core/env';
import type { PageProps } from '@/navigation';
import { checkUserToRedireact } from './actions';
import { useMarketingGame } from './useMarketingGame';

/** On the website a game is a site of its own: this page only leads there. */
export function GameInAppContainer({ match }: PageProps) {
  const dispatch = useDispatch();
  const { url } = useMarketingGame({ game: match.params.game, currentCountryCode: getCurrentCountryCode() });
  useEffect(() => {
    if (url) dispatch(checkUserToRedireact.request({ url }));
  }, [url, dispatch]);
  return null;
}
