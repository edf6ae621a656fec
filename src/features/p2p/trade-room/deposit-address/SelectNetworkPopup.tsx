/*
 * Lists a coin's networks in a sheet under the same warning that the deposit panel shows. The list
 * informs and does not choose: entries other than the current one are disabled, and a change
 * merely closes the sheet. Which network is current is decided by the caller.
 */
import { translate } from '@/i18n';
import { isTestEnv } from '@/platform/target';
import { useSheet } from '@/ui/base/modal/useSheet';
import { withComponentMemo } from '@/ui/base/withComponentMemo';
import { BottomSheet } from '@/ui/kit/BottomSheet';
import { InlineSelect } from '@/ui/kit/InlineSelect';
import { Space } from '@/ui/kit/Space';
import { NetworkWarning } from './NetworkWarning';

interface SelectNetworkPopupProps {
  isOpened: boolean;
  onClose(): void;
  coinCurrency: string;
  networkList: { value: string; label: string }[];
  /**
   * Compared with the value of each entry, so both must be written alike;
   * TradeDepositAdressContainer passes the names people read for both, not the keys of the layers.
   * If it is absent, no entry matches and the whole list is disabled.
   */
  currentAddressChainAndLayer?: string;
}

/** Shows which of the coin's networks the address is on. There is one address, so that no other can be chosen. */
export const SelectNetworkPopup = withComponentMemo(function SelectNetworkPopup({
  isOpened,
  onClose,
  coinCurrency,
  networkList,
  currentAddressChainAndLayer,
}: SelectNetworkPopupProps) {
  return (
    <BottomSheet
      ref={useSheet(isOpened)}
      testID="select-network-popup"
      modalSize="md"
      title={translate('choose_network')}
      animation={!isTestEnv}
      onClose={onClose}
    >
      <NetworkWarning coinCurrency={coinCurrency} network={currentAddressChainAndLayer} />
      <Space size="4x" />
      <InlineSelect
        items={networkList.map(one => ({ ...one, disabled: one.value !== currentAddressChainAndLayer }))}
        value={currentAddressChainAndLayer}
        layout="grid"
        size="large"
        onChange={onClose}
      />
    </BottomSheet>
  );
});
