/*
 * Draws the heading of the programme and one button, whose action depends on whether somebody is
 * logged in. The banner does not look for a link itself: whoever draws it has to do that first.
 */
import { useDispatch } from 'react-redux';
import { useIsLoggedIn } from '@/core/session';
import { translate } from '@/i18n';
import { stateGo } from '@/navigation';
import { PAGE_HEADING } from '@/ui/base/pageHeading';
import { Button } from '@/ui/kit/Button';
import { Card } from '@/ui/kit/Card';
import { useMdScreen } from '@/ui/kit/config/screens';
import { VText } from '@/ui/kit/VText';
import { loginToReferralPage } from './loginToReferralPage';

/** For whoever has no link to share yet: strangers log in, users choose one. */
export function JoinBanner() {
  const dispatch = useDispatch();
  const isLoggedIn = useIsLoggedIn();
  // Reached only by users who are logged in. Strangers go through `loginToReferralPage`, which
  // notes the referral page as the place to return to before it asks for the login.
  const chooseLink = () => void dispatch(stateGo({ type: 'root.referral_program.referral_links_list' }));
  return (
    <Card size="xl" style={{ gap: 12, alignItems: 'flex-start' }}>
      <VText type={useMdScreen() ? 'h2' : 'h3'} heading={PAGE_HEADING}>
        {translate('earn_passive')}
      </VText>
      <VText type="l2" color="text600">
        {translate('refer_friends_profit_text')}
      </VText>
      <Button
        size="large"
        title={translate('referral_join_now')}
        onPress={isLoggedIn ? chooseLink : loginToReferralPage}
      />
    </Card>
  );
}
