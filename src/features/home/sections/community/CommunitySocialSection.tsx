import { useStateGo } from '@/core/location';
import { useIsLoggedIn } from '@/core/session';
import { useLgScreen } from '@/ui/kit/config/screens';
import { CommunitySocial } from './CommunitySocial';

const register = {
  type: 'root.login',
  query: {
    utm_source: 'zorv-web',
    utm_medium: '221031_ac',
    utm_campaign: 'morvane-landingpage_zorv-web_221031_ac',
  },
};

/** Where people meet, and the way in for those who have no account yet. */
export function CommunitySocialSection() {
  const stateGo = useStateGo();
  return (
    <CommunitySocial isLgScreen={useLgScreen()} isLoggedIn={useIsLoggedIn()} onRegister={() => stateGo(register)} />
  );
}
