/*
 * Shows the chosen network in a field and opens a bottom sheet to pick another one. The sheet is
 * moved through a ref, while a separate flag tells the field whether it is open. The same ref goes
 * down with the list, so that picking a network can close the sheet from there.
 */
import { type ReactNode, useRef, useState } from 'react';
import { translate } from '@/i18n';
import { ChoiceField } from '@/ui/base/menu/ChoiceField';
import type { OpenHandle } from '@/ui/base/props';
import { BottomSheet } from '@/ui/kit/BottomSheet';
import { KitField } from '@/ui/kit/KitField';
import { useGetChainAndLayerName, useGetChainNameAbbr } from '../../dashboard/networks';
import type { NetworkPickerProps } from './NetworkPicker';
import { NetworkSelection } from './NetworkSelection';

/**
 * The ref is left out because this component owns the sheet; a caller cannot hand in another.
 */
interface Props extends Omit<NetworkPickerProps, 'bottomSheetRef'> {
  label: string;
  error?: ReactNode;
}

const HEIGHT = 56;

/** The field for the network of a coin that has several. */
export function NetworkField({ label, error, ...choice }: Props) {
  const sheet = useRef<OpenHandle>(null);
  const [isOpen, setOpen] = useState(false);
  const abbreviation = useGetChainNameAbbr(choice.currentNetwork);
  const name = useGetChainAndLayerName(choice.currentNetwork);
  const open = () => {
    // Both steps are needed: the flag only informs the field, and the ref opens the sheet. The
    // flag falls back to false in onClose, however the sheet was closed.
    setOpen(true);
    sheet.current?.open();
  };
  return (
    <KitField label={label} error={error}>
      <ChoiceField
        testID="network-field"
        height={HEIGHT}
        chosen={name || abbreviation}
        placeholder={translate('choose_network')}
        isOpen={isOpen}
        onOpen={open}
      />
      <BottomSheet ref={sheet} title={translate('choose_network')} onClose={() => setOpen(false)}>
        <NetworkSelection {...choice} bottomSheetRef={sheet} />
      </BottomSheet>
    </KitField>
  );
}
