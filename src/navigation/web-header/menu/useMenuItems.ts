import { shallowEqual, useDispatch, useSelector } from 'react-redux';
import { rootSlice } from '@/core/env';
import { selectLastSelectedCoin } from '@/core/last-coin';
import { setCountrySelecting, setLanguageSelecting } from '@/core/notifications/actions';
import { getMobileMenuInfo } from '../../menus/menuInfo';
import type { MenuItem } from '../../menus/records';
import { useMainFeatureEntry } from '../../useMainFeatureEntry';
import { getMenuItems } from './getMenuItems';

/** The header's menu as it is now: for this user, in this country, with the coin that was chosen last. */
export function useMenuItems(): MenuItem[] {
  const dispatch = useDispatch();
  const info = useSelector(getMobileMenuInfo, shallowEqual);
  const lastSelectedCoin = useSelector(selectLastSelectedCoin);
  const mainFeature = useMainFeatureEntry();
  useSelector(rootSlice.select); // the builder reads many of the country's settings
  return getMenuItems({
    ...info,
    accountIsSuspended: info.currentUser?.status === 'suspended',
    lastSelectedCoin,
    mainFeature,
    setLanguageSelecting: isOpen => dispatch(setLanguageSelecting(isOpen)),
    setCountrySelecting: isOpen => dispatch(setCountrySelecting(isOpen)),
  });
}
