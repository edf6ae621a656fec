/*
 * Opens the dialog for a new price from either an icon or a text button, and keeps for itself
 * whether that dialog is open. It renders nothing unless a server setting turns it on.
 */
import { useState } from 'react';
import { useServerEnv } from '@/core/env';
import { translate } from '@/i18n';
import { Icon } from '@/ui/classic/Icon';
import { Button } from '@/ui/kit/Button';
import { ChangePrice } from '../changePrice';

/** Another price, without leaving the list. */
export function EditPrice({ offerId, isIcon }: { offerId: number; isIcon?: boolean }) {
  const [isOpened, setOpened] = useState(false);
  // Has to stay below `useState`: hooks must run in the same order whether or not this returns
  // early.
  if (!useServerEnv('quick_edit_my_offer_p2p_enabled')) return null;
  const title = translate('edit_price');
  const open = () => setOpened(true);
  return (
    <>
      {isIcon ? (
        <Icon icon="edit" size={16} color="primaryA" accessibilityLabel={title} onClick={open} />
      ) : (
        <Button type="text" size="small" title={title} onPress={open} />
      )}
      <ChangePrice offerId={offerId} isOpened={isOpened} closeModal={() => setOpened(false)} />
    </>
  );
}
