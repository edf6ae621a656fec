/*
 * Draws a button that opens the sheet for saving an address, and passes on what is already known
 * of that address. Whether the sheet is open is state of this component: the button sets it, and
 * the sheet takes it back through `setShow`.
 */
import { useState } from 'react';
import { translate } from '@/i18n';
import { Button } from '@/ui/kit/Button';
import { Icon } from '@/ui/kit/Icon';
import { CreateSavedAddressSheet } from './CreateSavedAddressSheet';
import type { GivenAddress } from './values';

/** Keeps an address that coins went to. */
export function CreateSavedAddressButton(given: GivenAddress) {
  const [isOpen, setOpen] = useState(false);
  return (
    <>
      <Button
        fullWidth
        type="text"
        borderColor="primaryA"
        testID="save-address-action"
        left={<Icon name="add" size={24} color="primaryA" />}
        title={translate('create_saved_address')}
        titleProps={{ color: 'primaryA' }}
        onPress={() => setOpen(true)}
      />
      <CreateSavedAddressSheet {...given} show={isOpen} setShow={setOpen} />
    </>
  );
}
