/*
 * Puts the campaign's sums, the tabs, the rows and the book under each other, and ties them to the
 * list's slice. A change of tab only dispatches the new status, at which the slice drops the old
 * rows. The tab also goes to ReferralRows as a filter, and requests for a page come back through
 * onLoad.
 */
import { StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { translate } from '@/i18n';
import { UnderlineTab } from '@/ui/kit/UnderlineTab';
import type { ReferralProgramCampaign } from '../records';
import { useOnReward } from '../useOnReward';
import { fetchReferralList, setReferralListTabStatus } from './actions';
import { EbookDownload } from './EbookDownload';
import { ReferralListHeader } from './ReferralListHeader';
import { ReferralRows } from './ReferralRows';
import { REFERRAL_STATUS } from './records';
import { referralCampaignReferralList } from './slice';

/**
 * UnderlineTab works with positions in this array: "pending" is shown as tab 1, and a press on tab
 * 3 sets "expired".
 */
const tabs = Object.values(REFERRAL_STATUS);

/** The friends whom the user has brought into a campaign, and what they still have to do for the reward. */
export function CampaignReferralList({ campaign }: { campaign: ReferralProgramCampaign }) {
  const dispatch = useDispatch();
  const { referralList, tabStatus, ...state } = useSelector(referralCampaignReferralList.select);
  // Asks without a page, so the routine loads the current one again.
  useOnReward(campaign.coin_currency, () => void dispatch(fetchReferralList.request()));
  return (
    <View style={styles.column}>
      <ReferralListHeader campaign={campaign} />
      <UnderlineTab
        hasBorder
        tabs={tabs.map(status => ({ name: translate(`referral_tab_${status}`), testID: `tab-${status}` }))}
        currentTab={tabs.indexOf(tabStatus)}
        onChangeTab={index => dispatch(setReferralListTabStatus({ status: tabs[index] ?? REFERRAL_STATUS.all }))}
      />
      <ReferralRows
        {...state}
        referrals={referralList}
        filters={{ tabStatus }}
        onLoad={({ page }) => dispatch(fetchReferralList.request({ page: Number(page) }))}
      />
      <EbookDownload />
    </View>
  );
}

const styles = StyleSheet.create({ column: { gap: 12 } });
