import { beforeValue, translate } from '@/i18n';
import { useLgScreen } from '@/ui/kit/config/screens';
import { DISABLED_VOUCHER, STATUS } from '../../vouchers/records';
import { RewardCenterItem } from './RewardCenterItem';

interface Props {
  title: string;
  /** What it brings, and on which condition. */
  promise: string;
  /** One that the app doesn't know yet counts as active. */
  status: string;
  /** Written out. */
  startDate: string;
  expirationDate: string;
  iconType: string;
  /** A voucher is being used: until that is settled, no other one. */
  isBusy?: boolean;
  handleClick(): void;
  handleUse(): void;
  testID?: string;
}

const ICONS: Record<string, string> = { swap: 'swap-mission', lending: 'lending-mission' };

/** A voucher in the list, by how it stands. */
export function RewardCenterItemContainer({
  status,
  startDate,
  expirationDate,
  iconType,
  isBusy = false,
  ...voucher
}: Props) {
  const isLgScreen = useLgScreen();
  const isDisabled = DISABLED_VOUCHER.includes(status);
  const time =
    status === STATUS.PENDING
      ? `${beforeValue(translate('valid_from'))}${startDate}`
      : `${beforeValue(translate('reward_center_exp'))}${expirationDate}`;
  return (
    <RewardCenterItem
      {...voucher}
      isLgScreen={isLgScreen}
      icon={ICONS[iconType] ?? 'default-mission'}
      time={time}
      btnTitle={translate(buttonTitle(status, isLgScreen))}
      disabled={isDisabled || isBusy}
    />
  );
}

function buttonTitle(status: string, isLgScreen: boolean) {
  if (status === STATUS.USED || status === STATUS.EXPIRED) return 'reward_center_expired';
  if (!isLgScreen) return 'reward_center_use';
  return status === STATUS.PENDING ? 'reward_center_use_later' : 'reward_center_use_now';
}
