/*
 * Puts the less frequent changes to an offer behind one icon that toggles a panel of entries.
 * Choosing an entry closes the panel and then either leads to the edit page or opens a dialog,
 * which is rendered beside the panel and not inside it.
 */
import { useRef, useState } from 'react';
import { View } from 'react-native';
import { useStateGo } from '@/core/location';
import { translate } from '@/i18n';
import { isBuilt } from '@/navigation';
import type { ToggleHandle } from '@/ui/base/props';
import { Icon } from '@/ui/classic/Icon';
import { PopOver } from '@/ui/kit/PopOver';
import { Schedule } from '../offer-toolbox';
import type { OwnOffer } from '../records';
import { DeleteDialog } from './DeleteDialog';
import { MenuItem } from './MenuItem';

/**
 * A function and not a constant, so the titles are translated at each render instead of once when
 * the module loads. `as const` keeps the ids literal, which `Entry` relies on.
 */
const entries = () =>
  [
    { id: 'edit', icon: 'edit', title: translate('edit') },
    { id: 'timer', icon: 'clock', title: translate('timer') },
    { id: 'delete', icon: 'delete', title: translate('delete') },
  ] as const;
type Entry = ReturnType<typeof entries>[number]['id'];

/** What an owner can change, behind one button. */
export function OfferMenu({ offer }: { offer: OwnOffer }) {
  const stateGo = useStateGo();
  const panel = useRef<ToggleHandle>(null);
  // The entry whose dialog is open, or undefined for none, so two dialogs can't be open together.
  const [open, setOpen] = useState<Entry>();
  const close = () => setOpen(undefined);
  const choose = (_: OwnOffer, id: Entry) => {
    // The pressed entry lies in the open panel, so toggling closes it.
    panel.current?.toggle();
    if (id === 'edit') stateGo({ type: 'root.offerEdit', payload: { id: offer.id } });
    else setOpen(id);
  };
  return (
    <View>
      <Icon
        icon="more"
        size={20}
        color="text700"
        accessibilityLabel={translate('offer_more')}
        onClick={() => panel.current?.toggle()}
      />
      <PopOver ref={panel}>
        {entries()
          .filter(({ id }) => id !== 'edit' || isBuilt('root.offerEdit'))
          .map(entry => (
            <MenuItem key={entry.id} {...entry} offer={offer} onPressItem={choose} />
          ))}
      </PopOver>
      {open === 'timer' && <Schedule offer={offer} isOnlyShowDialog onClose={close} />}
      <DeleteDialog offer={offer} isOpened={open === 'delete'} onClose={close} />
    </View>
  );
}
