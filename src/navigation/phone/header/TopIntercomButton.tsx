import { useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { reportError } from '@/core/analytics';
import { translate } from '@/i18n';
import { displayIntercomMessenger, handleCountUnreadMessage } from '@/platform/supportMessenger';
import { SvgIcon } from '@/ui/base/SvgIcon';
import { Badge } from '@/ui/components/Badge';
import { noticeError } from '@/ui/toast';
import { HeaderButton } from './HeaderButton';
import { setUnreadMessageCount, unreadMessageCount } from './intercom';
import { useIsOnHomeScreen } from './useIsOnHomeScreen';

/** Opens the conversation with the support team, and counts the answers that wait there. */
export function TopIntercomButton({ color }: { color?: string }) {
  const dispatch = useDispatch();
  const count = useSelector(unreadMessageCount);
  const isOnHome = useIsOnHomeScreen();
  useEffect(() => handleCountUnreadMessage(next => dispatch(setUnreadMessageCount(next))), [dispatch]);

  const open = () =>
    displayIntercomMessenger().catch(error => {
      reportError(error);
      noticeError(translate('support_not_reached'));
    });
  return (
    <HeaderButton
      testID="top-intercom-button"
      label={[translate('support'), count || undefined].filter(Boolean).join(': ')}
      onPress={() => void open()}
    >
      <Badge size="sm" variant="danger" value={count > 0 ? count : undefined}>
        <SvgIcon name={isOnHome ? 'intercom' : 'intercom-white'} width={24} height={24} color={color} />
      </Badge>
    </HeaderButton>
  );
}
