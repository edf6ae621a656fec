/*
 * Draws one account as a radio button, with a bin beside it if the account can be forgotten.
 * Pressing the bin only opens a dialog; the account is given up once that is confirmed. Whether
 * the row is chosen is decided outside, and only the open dialog is remembered here.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { beforeValue, translate } from '@/i18n';
import { ConfirmDialog } from '@/ui/classic/ConfirmDialog';
import { Icon } from '@/ui/classic/Icon';
import { Radio } from '@/ui/classic/Radio';

interface AccountRowProps {
  /**
   * Serves as the radio's value and label, as the dialog's title, and in the spoken label of the
   * bin.
   */
  name: string;
  isChosen: boolean;
  onChoose(): void;
  /** Only for an account that is saved. */
  onForget?(): void;
}

/** An account to be paid at. A saved one can be taken off the list. */
export function AccountRow({ name, isChosen, onChoose, onForget }: AccountRowProps) {
  const [isAsked, setAsked] = useState(false);
  const close = () => setAsked(false);
  return (
    <View style={styles.row}>
      <View style={styles.account}>
        <Radio value={name} label={name} selected={isChosen} onClick={onChoose} />
      </View>
      {onForget && (
        <Icon
          icon="delete"
          size={20}
          color="text500"
          accessibilityLabel={`${beforeValue(translate('delete'))}${name}`}
          onClick={() => setAsked(true)}
        />
      )}
      <ConfirmDialog
        isOpened={isAsked}
        title={name}
        body={translate('offer_payment_account_forget')}
        confirmText={translate('delete')}
        cancelText={translate('cancel')}
        onClose={close}
        onConfirm={() => {
          // Closes first, since onForget may take this row off the list.
          close();
          onForget?.();
        }}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 12 },
  account: { flex: 1 },
});
