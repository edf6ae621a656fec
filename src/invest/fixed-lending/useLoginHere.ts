import { promptForLogin, setAfterLoginState } from '@/core/session';
import { useRouteLocation } from '@/navigation';

/** Asks a stranger to log in, and leads back to this page afterwards. */
export function useLoginHere() {
  const { type, payload, query } = useRouteLocation();
  return () => {
    setAfterLoginState({ type, payload, query });
    promptForLogin();
  };
}
