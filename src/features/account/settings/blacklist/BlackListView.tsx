/*
 * Shows a page of blocked traders, each with a button to unblock. The names come from the slice,
 * already without those unblocked, while error and paging come from the parent. Removing a row
 * only dispatches the request: the name goes once the slice records the success.
 */
import { shallowEqual, useDispatch, useSelector } from 'react-redux';
import { useFlashMessage } from '@/core/flash';
import { translate } from '@/i18n';
import { type LoadedList, RouteLink, withLoading } from '@/navigation';
import { EmptyBox } from '@/ui/kit/EmptyBox';
import { RemovableList, RemovableRow } from '../removable-list';
import { removeBlocking } from './actions';
import { selectBlockedNames } from './slice';

/** Each name leads to who the trader is. */
export const BlackListView = withLoading()(({ meta, error }: LoadedList) => {
  const dispatch = useDispatch();
  const { clearFlashMessages } = useFlashMessage();
  // The selector builds a new array at each call; comparing the names one by one spares a render
  // when they are the same.
  const names = useSelector(selectBlockedNames, shallowEqual);
  const unblock = (username: string) => {
    clearFlashMessages();
    dispatch(removeBlocking({ username, is_blocked: false }));
  };
  // After an error the empty box is held back, since having no names then doesn't mean that nobody
  // is blocked.
  return (
    <RemovableList
      testID="blocked-traders"
      count={names.length}
      meta={meta}
      empty={!error && <EmptyBox title={translate('generic_empty')} />}
    >
      {names.map(username => (
        <RemovableRow
          key={username}
          testID={`blocking-${username}`}
          removeTestID="remove-blocking-btn"
          removeTitle={translate('unblock')}
          onRemove={() => unblock(username)}
        >
          <RouteLink to={{ type: 'root.profile', payload: { username } }}>{username}</RouteLink>
        </RemovableRow>
      ))}
    </RemovableList>
  );
});
