import { SvgIcon } from '@/ui/base/SvgIcon';
import { Badge } from '@/ui/classic/Badge';
import { useSupport } from '../useSupport';
import { HeaderButton } from './HeaderButton';
import { useIsOnHomeScreen } from './useIsOnHomeScreen';

/** Opens the conversation with the support team, and counts the answers that wait there. */
export function TopIntercomButton({ color }: { color?: string }) {
  const { count, label, open } = useSupport();
  const isOnHome = useIsOnHomeScreen();
  return (
    <HeaderButton testID="top-intercom-button" label={label} onPress={open}>
      <Badge size="sm" variant="danger" value={count}>
        <SvgIcon name={isOnHome ? 'intercom' : 'intercom-white'} width={24} height={24} color={color} />
      </Badge>
    </HeaderButton>
  );
}
