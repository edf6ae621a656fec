/*
 * Asks for the public profile of a trader whenever the username changes and draws what the store
 * then holds: the failure with a way to try again, the table, or a skeleton.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { LoadFailed } from '@/ui/shared/states/LoadFailed';
import { Skeleton } from '@/ui/shared/states/Skeleton';
import { loadPublicProfile } from './actions';
import { SummaryTable } from './SummaryTable';
import { selectProfileSummary } from './slices';

/** Who a trader is to others. */
export function ProfileSummary({ username }: { username: string }) {
  const dispatch = useDispatch();
  // The store has room for one profile, which may still be that of the trader looked at before, so
  // the table below compares usernames first.
  const { publicProfile, errorPublicProfile: error } = useSelector(selectProfileSummary);
  const load = () => dispatch(loadPublicProfile({ username }));
  // With void the effect returns nothing; React would take a returned value for a cleanup
  // function.
  useEffect(() => void load(), [username]);

  return (
    <View style={styles.place}>
      {error && <LoadFailed message={error} onReload={load} />}
      {publicProfile?.username === username && <SummaryTable publicProfile={publicProfile} />}
      {!publicProfile && !error && <Skeleton rows={8} rowHeight={44} />}
    </View>
  );
}

/**
 * The skeleton's 8 rows of 44 make 352, so the card does not shrink when the skeleton goes.
 */
const styles = StyleSheet.create({ place: { minHeight: 352 } });
