/*
 * Head of the reward center: tabs for valid and expired vouchers, and a field that adds a voucher
 * by its code. The typed code is local state, while the chosen tab and the progress of connecting
 * live in the store. The action for a code carries a callback that empties the field, so a code
 * that was refused stays there to be corrected.
 */
import { useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { translate } from '@/i18n';
import { HeaderWithSearch } from '@/ui/kit/HeaderWithSearch';
import { selectConnectVoucherLoading, selectCurrentTab } from '../vouchers';
import { connectVoucher, loadRewardCenterItems, setCurrentTab } from '../vouchers/actions';
import { scopeOf } from './scopeOf';

export function HeaderContainer() {
  const dispatch = useDispatch();
  const [code, setCode] = useState('');
  const isConnecting = useSelector(selectConnectVoucherLoading);
  // The field is empty then: a second press would read that this code was added already.
  const onSuccess = () => setCode('');
  // The keyboard's submit key comes here without passing the button's `disable`, so empty codes
  // and second presses are stopped here too.
  const connect = () => void (code && !isConnecting && dispatch(connectVoucher({ code, onSuccess })));
  return (
    <HeaderWithSearch
      title={translate('reward_center_list')}
      tabProps={{
        currentTab: useSelector(selectCurrentTab),
        tabs: [{ name: translate('reward_center_valid') }, { name: translate('reward_center_expired') }],
        onChangeTab: tab => void dispatch(setCurrentTab(tab)),
        // The tab is marked as soon as it changes; its vouchers are asked for only when the change
        // has ended.
        onChangeTabEnd: tab => void dispatch(loadRewardCenterItems({ scoped: scopeOf(tab) })),
      }}
      inputProps={{
        placeholder: translate('reward_center_placeholder'),
        testID: 'reward_center_input_voucher',
        value: code,
        onChangeText: setCode,
        onSubmitEditing: connect,
      }}
      buttonProps={{
        title: translate('apply'),
        testID: 'reward_center_connect_voucher',
        loading: isConnecting,
        disable: isConnecting || !code,
        onPress: connect,
      }}
    />
  );
}
