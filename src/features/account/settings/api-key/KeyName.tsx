/*
 * Offers a rename button and the dialog behind it. A single piece of state says both whether the
 * dialog is open and what has been typed, and only saving passes the name on to the parent.
 */
import { useState } from 'react';
import { translate } from '@/i18n';
import { ConfirmDialog } from '@/ui/classic/ConfirmDialog';
import { Button } from '@/ui/kit/Button';
import { Input } from '@/ui/kit/Input';
import { LONGEST_KEY_NAME } from './records';

interface Props {
  name: string;
  disabled: boolean;
  onName: (name: string) => void;
}

/** Gives a key the name of the program that uses it. */
export function KeyName({ name, disabled, onName }: Props) {
  // Undefined means a closed dialog, while an empty string is an open one whose field was cleared.
  const [typed, setTyped] = useState<string>();
  const close = () => setTyped(undefined);
  const save = () => {
    // " Tax report " is passed on as "Tax report". A name of blanks alone disables the confirm
    // button, as nothing would be left of it.
    onName(String(typed).trim());
    close();
  };
  return (
    <>
      <Button
        type="text"
        size="small"
        paddingHorizontal="0x"
        title={translate('api_key_rename')}
        accessibilityLabel={translate('api_key_rename_one', { name })}
        disabled={disabled}
        onPress={() => setTyped(name)}
      />
      <ConfirmDialog
        isOpened={typed !== undefined}
        title={translate('api_key_rename_one', { name })}
        body={
          <Input
            testID="api-key-name"
            label={translate('api_key_name_label')}
            value={typed}
            maxLength={LONGEST_KEY_NAME}
            onChangeText={setTyped}
          />
        }
        confirmText={translate('api_key_name_save')}
        cancelText={translate('buttonCancel')}
        disableConfirmButton={!typed?.trim()}
        onConfirm={save}
        onClose={close}
      />
    </>
  );
}
