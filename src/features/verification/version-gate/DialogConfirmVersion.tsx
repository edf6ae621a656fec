/*
 * Shows the update prompt with a single button. Confirming and closing both go back to the
 * previous page, and confirming also opens the store page. The parent decides through `isOpened`
 * whether it shows.
 */
import { useDispatch } from 'react-redux';
import { NavigationActions } from '@/core/app-state/actions';
import { translate } from '@/i18n';
import { openStorePage } from '@/platform/review';
import { ConfirmDialog } from '@/ui/classic/ConfirmDialog';

/** Leads out of a page for which the app is too old, and to its store. */
export function DialogConfirmVersion({ isOpened }: { isOpened: boolean }) {
  const dispatch = useDispatch();
  const leave = () => void dispatch(NavigationActions.goBack());
  const update = () => {
    // Going back comes first and doesn't wait for the store page.
    leave();
    void openStorePage();
  };
  return (
    <ConfirmDialog
      isOpened={isOpened}
      testID="confirm-version-dialog"
      modalSize="md"
      title={translate('update')}
      body={translate('upgrade_mobile_app_message')}
      hideCancelButton
      confirmText={translate('button_update')}
      onConfirm={update}
      onClose={leave}
    />
  );
}
