/*
 * Draws the container of a dropdown's list and turns menu entries into its rows, which leaves
 * positioning and opening to whoever renders the panel.
 */
import { type ReactNode, useEffect, useRef } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { focusList } from '@/platform/listKeys';
import type { MenuItem } from '../../menus/records';
import { MenuRow } from './MenuRow';

interface Props {
  label: string;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** What a dropdown shows. The keyboard is in it as soon as it is there. */
export function MenuPanel({ label, ...props }: Props) {
  const panel = useRef<View>(null);
  // The empty dependency list moves the focus once, after mounting, when the ref is set; later
  // renders don't pull it back to the list.
  useEffect(() => focusList(panel.current), []);
  return <View ref={panel} role="menu" aria-label={label} {...props} />;
}

export const MenuRows = ({ items }: { items: MenuItem[] }) =>
  items.map(({ id, desktopIcon, text, sref, srefPayload, isNew, text_explanation }) => (
    <MenuRow
      key={id}
      icon={desktopIcon}
      text={text}
      to={{ type: String(sref), payload: srefPayload }}
      isNew={isNew}
      extra={text_explanation}
    />
  ));
