/*
 * Joins a menu row with a dialog of choices. A choice closes the dialog, is remembered as wanted
 * and goes to the store as the action that `choose` makes. The new value is not set here: it has
 * to come back through the props.
 */
import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import type { Action } from '@/core/store';
import { Icon } from '@/ui/classic/Icon';
import { SelectDialog } from '@/ui/classic/SelectDialog';
import { Spin } from '@/ui/kit/Spin';
import { useIsReloadCountryAndLocale } from '../hooks';
import { MenuItemView } from './MenuItemView';

interface Props {
  icon: string;
  title: string;
  current: ReactNode;
  value: string;
  items: { value: string; label: ReactNode }[];
  choose: (value: string) => Action;
}

/** A row that shows what is chosen and opens the list of all choices. */
export function MenuChoice({ icon, title, current, value, items, choose }: Props) {
  const dispatch = useDispatch();
  const [isOpen, setOpen] = useState(false);
  // The last pick, which runs ahead of `value` until the change has come through. The prop only
  // gives the first value; later changes of it do not touch this state.
  const [wanted, setWanted] = useState(value);
  // The reload flag does not tell which row caused it, so the comparison does: wanted 'de' with
  // value 'en' spins, while a row whose two values agree keeps showing its current choice.
  const isChanging = useIsReloadCountryAndLocale() && wanted !== value;
  const select = (next: string) => {
    setOpen(false);
    setWanted(next);
    // Picking what is chosen already just closes the dialog.
    if (next !== value) dispatch(choose(next));
  };
  return (
    <>
      <MenuItemView
        icon={icon}
        text={title}
        rightContent={
          <View style={styles.current}>
            {isChanging ? <Spin /> : current}
            <Icon icon="chevron-right" size={16} />
          </View>
        }
        onClick={() => setOpen(true)}
      />
      <SelectDialog
        title={title}
        isOpened={isOpen}
        onClose={() => setOpen(false)}
        items={items}
        value={value}
        onSelect={select}
      />
    </>
  );
}

const styles = StyleSheet.create({ current: { flexDirection: 'row', alignItems: 'center', gap: 8, flexShrink: 1 } });
