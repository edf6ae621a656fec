/*
 * Loads the user's referral links when the page opens and passes the slice's state to LinksList.
 * The same load function serves the first fetch, missed socket messages and the list's own reload.
 * Each call empties the list in the slice until the answer comes.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { useMissedMessages } from '@/core/socket';
import ContactSupportContainer from '@/features/verification/contact-support';
import { translate } from '@/i18n';
import { stateGo } from '@/navigation';
import { PageHead } from '@/navigation/location/PageHead';
import { ContainerCompact } from '@/ui/classic/ContainerCompact';
import { fetchReferralLinks } from './actions';
import { LinksList } from './LinksList';
import { referralLinksList } from './slice';

/** All addresses under which the user invites friends. One of them is shared everywhere. */
export function ReferralLinksPage() {
  const dispatch = useDispatch();
  const { referralLinks, loading, error } = useSelector(referralLinksList.select);
  // The void matters: React takes what an effect returns for its cleanup, and dispatch returns the
  // action.
  const load = () => void dispatch(fetchReferralLinks());
  // Runs once, on mount. Nothing that load uses changes with a render except dispatch, which stays
  // the same for one store.
  useEffect(load, []);
  useMissedMessages(load);
  const goBack = () => void dispatch(stateGo({ type: 'root.referral_program' }));
  return (
    <ContainerCompact>
      <PageHead keepsTitles title={translate('referrer_link_referral_links_list')} back={goBack} />
      <View style={styles.page}>
        <LinksList links={referralLinks} loading={loading} error={error} onReload={load} />
        <ContactSupportContainer />
      </View>
    </ContainerCompact>
  );
}

const styles = StyleSheet.create({ page: { gap: 16 } });
