/*
 * Puts a question between the press on the icon and the deletion. Whether it is being asked is
 * local state, so each card has its own question, and the deletion itself is left to the parent.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { beforeValue, translate } from '@/i18n';
import { ConfirmDialog } from '@/ui/classic/ConfirmDialog';
import { Icon } from '@/ui/classic/Icon';
import { PressableComponent } from '@/ui/kit/PressableComponent';

export interface DeleteAccountProps {
  /** Its bank and number: there can be several. */
  account: string;
  /**
   * Must call `doneCallback` after a failure too: the promise made from it has no other way to
   * settle, and the question closes only when it does.
   */
  handleDelete(how: { doneCallback(): void }): void;
}

/** Takes an account off the list, after a question. */
export function DeleteAccount({ account, handleDelete }: DeleteAccountProps) {
  const [isAsking, ask] = useState(false);
  // Serves both ways out, the refusal at once and the confirmation after the callback.
  const close = () => ask(false);
  return (
    <>
      <PressableComponent
        aria-label={`${beforeValue(translate('delete'))}${account}`}
        onPress={() => ask(true)}
        style={styles.button}
      >
        <Icon icon="delete" size={20} color="text500" />
      </PressableComponent>
      <ConfirmDialog
        isOpened={isAsking}
        title={translate('fiat_withdrawal_delete_account')}
        body={account}
        confirmText={translate('delete')}
        onClose={close}
        onConfirm={() => new Promise<void>(resolve => handleDelete({ doneCallback: resolve })).then(close)}
      />
    </>
  );
}

const styles = StyleSheet.create({
  button: { alignSelf: 'stretch', width: 44, minHeight: 44, alignItems: 'center', justifyContent: 'center' },
});
