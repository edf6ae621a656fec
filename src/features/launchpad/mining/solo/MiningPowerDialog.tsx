/*
 * Explains the mining power in a dialog and leads on to the referral program. The open state
 * belongs to the parent, and both ways out, confirming and closing, go through the same `close`.
 */
import { formatNumber } from '@/core/amounts';
import { useStateGo } from '@/core/location';
import { translate } from '@/i18n';
import { ConfirmDialog } from '@/ui/classic/ConfirmDialog';

interface Props {
  /** Nothing until it is known. */
  soloMiningPowerHourly?: number;
  miningPowerDialogOpen: boolean;
  setMiningPowerDialogOpen(isOpen: boolean): void;
}

/** What mining brings, and how to get more of it. */
export function MiningPowerDialog({
  soloMiningPowerHourly: power,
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
      body={translate('mining_power_explained', { power: power === undefined ? '--' : formatNumber(power) })}
      confirmText={translate('invite_friend')}
      cancelText={translate('close')}
      onConfirm={() => {
        // Closed before leaving, because the parent holds the open state: if it stayed mounted,
        // the dialog would still be open on the way back.
        close();
        stateGo({ type: 'root.referral_program' });
      }}
      onClose={close}
    />
  );
}
