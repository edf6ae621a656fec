import { getStateQuery } from '@/core/location';
import { promptForLogin, setAfterLoginState } from '@/core/session';

/** Strangers may look. Who wants to take part logs in, and comes back to the rooms: to the one they were invited to, if any. */
export function loginForRooms() {
  setAfterLoginState({
    type: 'root.landing',
    payload: { mode: 'kovra', is_mining_group: true },
    query: getStateQuery(),
  });
  promptForLogin();
}
