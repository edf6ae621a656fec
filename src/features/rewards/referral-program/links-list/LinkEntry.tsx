/*
 * Shows one referral link with its copy area and its count of friends, then either a badge if it
 * is the default or a button to make it so. Pressing the button logs an event and dispatches
 * setDefaultReferralLink; the saga does the rest, and the entry changes once the reloaded list
 * arrives with a new is_default.
 */
import { StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { sendEventLog } from '@/core/analytics';
import type { CurrentUserRecord } from '@/core/session/records';
import { referralLink } from '@/features/wallet/dashboard/links';
import { translate } from '@/i18n';
import { CopiableArea } from '@/ui/classic/CopiableArea';
import { Lozenge } from '@/ui/classic/Lozenge';
import { Box } from '@/ui/kit/Box';
import { Button } from '@/ui/kit/Button';
import { VText } from '@/ui/kit/VText';
import { setDefaultReferralLink } from './actions';
import type { UserReferralLink } from './records';
import { referralLinksList } from './slice';

/** One address, whom it has brought, and the way to make it the one that is shared. */
export function LinkEntry({ link, user }: { link: UserReferralLink; user: CurrentUserRecord }) {
  const { id, code, is_default, referees_count } = link;
  const dispatch = useDispatch();
  // Shared by all entries, so each one knows of a change begun in another. With changingTo 7, the
  // button of link 7 shows loading, and the button of link 9 is merely disabled until the change
  // has ended.
  const { changingTo } = useSelector(referralLinksList.select);
  const makeDefault = () => {
    sendEventLog('set_default_referral_link', { id });
    dispatch(setDefaultReferralLink({ id }));
  };
  return (
    <Box testID={`referral-link-${id}`} padding="4x" backgroundColor="white" style={styles.entry}>
      <CopiableArea
        value={referralLink(user, { code })}
        name={code}
        textTruncate={false}
        onCopy={() => sendEventLog('copy_referral_link', { id })}
      />
      <View style={styles.row}>
        <VText color="text600">{translate('referral_link_friends', { count: referees_count })}</VText>
        {is_default ? (
          <View>
            <Lozenge variant="success-light">{translate('referral_link_default')}</Lozenge>
          </View>
        ) : (
          <Button
            type="light"
            size="small"
            title={translate('referral_link_make_default')}
            loading={changingTo === id}
            disabled={changingTo !== undefined}
            onPress={makeDefault}
          />
        )}
      </View>
    </Box>
  );
}

/**
 * The minimum height keeps the row from shrinking below 44 when the badge takes the place of the
 * button.
 */
const styles = StyleSheet.create({
  entry: { gap: 12 },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 12, minHeight: 44 },
});
