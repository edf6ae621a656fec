import { useContext, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { translate } from '@/i18n';
import { FocusedContext } from '@/navigation/location/FocusedContext';
import { Pagination } from '@/ui/classic/Pagination';
import { COLORS } from '@/ui/kit/config/colors';
import { EmptyBox } from '@/ui/kit/EmptyBox';
import { VText } from '@/ui/kit/VText';
import { LoadFailed } from '@/ui/shared/states/LoadFailed';
import { Skeleton } from '@/ui/shared/states/Skeleton';
import type { PublicProfile } from '../records';
import { reviewCount } from '../reviewCount';
import { loadFeedbackContents } from './actions';
import { ProfileFeedbacks } from './ProfileFeedbacks';
import { selectProfilePage } from './slices';

interface Props {
  username: string;
  /** How they all judged. */
  summary?: PublicProfile['feedback_summary'];
}

/** What people wrote about a trader, page by page. */
export function ProfileFeedbackContents({ username, summary }: Props) {
  const dispatch = useDispatch();
  const { feedbacks, meta, loading, error } = useSelector(selectProfilePage).feedbackContents;
  // The page number of the address belongs to the lists of offers below.
  const [page, setPage] = useState(1);
  const load = () => dispatch(loadFeedbackContents({ username, page }));
  // Another trader's reviews may have taken the place of these while their page was above this one.
  const isInFront = useContext(FocusedContext);
  useEffect(() => {
    if (isInFront) load();
  }, [username, page, isInFront]);

  const pageCount = meta?.total_pages ?? 1;
  // Many judge without a word: a trader with no texts may still have bad reviews.
  const isJudged = summary && reviewCount(summary) > 0;
  return (
    <View style={styles.list}>
      <View style={styles.head}>
        <VText heading={2} type="h5" style={styles.title}>
          {translate('feedbackFor', { username })}
        </VText>
        {isJudged && <ProfileFeedbacks {...summary} />}
      </View>
      {error && <LoadFailed isPart message={error} onReload={load} />}
      <View>
        {feedbacks.map(({ id, feedback_content, author }) => (
          <View key={id} style={styles.feedback}>
            <VText>
              {`"${feedback_content}"`}
              <VText color="text500">{` - ${author}`}</VText>
            </VText>
          </View>
        ))}
      </View>
      {feedbacks.length === 0 && loading && <Skeleton rows={4} rowHeight={48} />}
      {feedbacks.length === 0 && !loading && !error && !isJudged && <EmptyBox title={translate('noFeedbacks')} />}
      {pageCount > 1 && <Pagination page={page} pageCount={pageCount} onPageChange={setPage} />}
    </View>
  );
}

const styles = StyleSheet.create({
  list: { gap: 8 },
  head: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', justifyContent: 'space-between', gap: 8 },
  title: { flexShrink: 1 },
  feedback: { paddingVertical: 10, borderTopWidth: 1, borderTopColor: COLORS.gray100 },
});
