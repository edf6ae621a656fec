import { formatNumber } from '@/core/amounts';
import { useStateGo } from '@/core/location';
import { translate } from '@/i18n';
import { ConfirmDialog } from '@/ui/classic/ConfirmDialog';

interface Props {
  soloMiningPowerHourly?: number;
  miningPowerDialogOpen: boolean;
  setMiningPowerDialogOpen(isOpen: boolean): void;
}

/** What mining brings, and how to get more of it. */
export function MiningPowerDialog({
  soloMiningPowerHourly = 0,
  miningPowerDialogOpen,
  setMiningPowerDialogOpen,
}: Props) {
  const stateGo = useStateGo();
  const close = () => setMiningPowerDialogOpen(false);
  return (
    <ConfirmDialog
      testID="mining-power"
      isOpened={miningPowerDialogOpen}
      title={translate('mining_power')}
      body={translate('mining_power_explained', { power: formatNumber(soloMiningPowerHourly) })}
      confirmText={translate('invite_friend')}
      cancelText={translate('close')}
      onConfirm={() => {
        close();
        stateGo({ type: 'root.referral_program' });
      }}
      onClose={close}
    />
  );
}
