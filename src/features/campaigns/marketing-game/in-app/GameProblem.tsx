import { usePageLink } from '@/core/location/pageLink';
import { translate } from '@/i18n';
import { PageMessage } from '@/navigation/pages/PageMessage';
import { LoadFailed } from '@/ui/shared';

interface Props {
  problem: 'failed' | 'refused' | 'unknown';
  onRetry(): void;
}

/** Why there is no game to be seen. */
export function GameProblem({ problem, onRetry }: Props) {
  if (problem === 'unknown') return <UnknownGame />;
  const message = translate(problem === 'failed' ? 'fetching_data_error' : 'game_refused');
  return <LoadFailed message={message} onReload={onRetry} />;
}

const home = { type: 'root.landing', payload: { mode: 'home' } };

/** Trying again would find nothing either: there is only the way back. */
function UnknownGame() {
  const { onPress } = usePageLink(home);
  return (
    <PageMessage
      icon="search"
      title={translate('game_unknown')}
      text={translate('page_not_found_2')}
      button={{ title: translate('go_to_vantorix'), onPress }}
    />
  );
}
