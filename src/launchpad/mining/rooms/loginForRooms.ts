import { promptForLogin, setAfterLoginState } from '@/core/session';

/** Strangers may look. Who wants to take part logs in, and comes back to the rooms. */
export function loginForRooms() {
  setAfterLoginState({ type: 'root.landing', payload: { mode: 'kovra', is_mining_group: true } });
  promptForLogin();
}
