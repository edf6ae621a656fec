import { Fragment } from 'react';
import { StyleSheet } from 'react-native';
import { VText } from '@/ui/kit/VText';
import { shownItems } from '../../menus/shownItems';
import { MenuItem } from './MenuItem';
import type { MenuProps } from './record';

/** The same text may stand in two places of the menu, so each entry goes by its id. */
export const MenuList = ({ menuItems, closeMenu }: MenuProps) =>
  shownItems(menuItems, 'mobileWeb').map(item =>
    item.isCategory ? (
      <Fragment key={item.id}>
        <VText type="l4" color="text500" style={styles.heading}>
          {item.text}
        </VText>
        {item.items?.map(below => (
          <MenuItem key={below.id} item={below} closeMenu={closeMenu} />
        ))}
      </Fragment>
    ) : (
      <MenuItem key={item.id} item={item} closeMenu={closeMenu} />
    ),
  );

const styles = StyleSheet.create({ heading: { paddingHorizontal: 16, paddingTop: 16, paddingBottom: 4 } });
