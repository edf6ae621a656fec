/*
 * Builds small pages for tests, which draw fixed text or what `match.params` holds. `page` wraps a
 * component in an async function that resolves to a module with a `default`, the shape a dynamic
 * import gives, so a page list can load it like a real page. The login page is the one that also
 * changes the store.
 */
import type { ReactNode } from 'react';
import { Text } from 'react-native';
import { useDispatch } from 'react-redux';
import { NOT_FOUND } from '@/core/location/actions';
import type { PageModule, PageProps } from '@/core/location/records';
import { goToAfterLoginState, setCurrentUser } from '@/core/session/actions';
import type { PageList } from './router/pageList';

/** For tests: the module of a page that shows only this. */
export const page =
  (Page: (props: PageProps) => ReactNode, more: Partial<PageModule> = {}) =>
  async (): Promise<PageModule> => ({ default: Page, ...more });

function Login({ match }: PageProps) {
  const dispatch = useDispatch();
  const logIn = () => {
    // The user is set before the move is dispatched, so the move starts with somebody already
    // logged in.
    dispatch(setCurrentUser({ id: 1, username: 'linh' }));
    dispatch(goToAfterLoginState());
  };
  return (
    <>
      <Text>{match.params.reason}</Text>
      <Text onPress={logIn}>Let me in</Text>
    </>
  );
}

/** For tests: a few pages that tell what their address says. */
export const examplePages: PageList = {
  'landing.home': page(() => <Text>The home page</Text>),
  'landing.market': page(({ match }) => <Text>Market of {match.params.mode}</Text>),
  'root.offerDetails': page(({ match }) => <Text>Offer {match.params.id}</Text>),
  'root.notifications': page(({ match }) => <Text>News, page {match.params.page}</Text>),
  'root.login': page(Login),
  'root.maintenance': page(() => <Text>Closed</Text>),
  [NOT_FOUND]: page(() => <Text>No such page</Text>),
};
