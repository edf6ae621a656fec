/*
 * Assembles the page of a loaded post from top to bottom: trail, facts, cover, text, actions, and
 * then what leads further. The post is passed down to the parts, which take what they need from
 * it. Comments, the download block and the referral note are imported separately, so their code
 * doesn't hold up the text.
 */
import { StyleSheet, View } from 'react-native';
import { formatDateTime } from '@/core/dates';
import { loadWords } from '@/i18n';
import { PageHead } from '@/navigation/location/PageHead';
import { isWeb } from '@/platform/target';
import { Box } from '@/ui/classic/Box';
import { VerticalLayout } from '@/ui/classic/VerticalLayout';
import { VText } from '@/ui/kit/VText';
import { ArticleContent } from '@/ui/shared/article/ArticleContent';
import { later } from '@/ui/shared/later';
import { useCommentsCount } from '../comments/feature';
import { PostLike } from '../likes';
import PostPoster from '../posters';
import { isByOperator } from '../posts';
import type { WholePost } from '../posts/records';
import { Breadcrumbs } from './Breadcrumbs';
import { CommentCount } from './CommentCount';
import { PostHead } from './head/PostHead';
import { PostAuthor } from './PostAuthor';
import { PostCover } from './PostCover';
import { RelatedPosts } from './RelatedPosts';
import { SharingButtons } from './SharingButtons';

// Whoever has come to read gets the text first.
const CommentsSection = later(async () => (await import('../comments')).CommentsSection);
/**
 * The block and its words are awaited together, so it isn't drawn before its translations are
 * there. Running both at once costs only the slower of the two waits.
 */
const BlockDownloadApp = later(async () => {
  const [block] = await Promise.all([import('@/features/company/download-app'), loadWords('company')]);
  return block.default;
}, null);

/**
 * Two word sets are needed here besides the component, because the note draws on the rewards
 * feature. Dropping one from the list could leave untranslated text in the note.
 */
const ReferralRewardNote = later(async () => {
  const [{ ReferralRewardNote }] = await Promise.all([
    import('./ReferralRewardNote'),
    loadWords('rewards', 'verification'),
  ]);
  return ReferralRewardNote;
}, null);

/** A post with everything around it. */
export function PostBody({ post }: { post: WholePost }) {
  // The comment count comes from a hook called inside the markup below. It has to stay outside any
  // condition, or the order of hooks would change between renders. The head component is for the
  // website only, whereas PageHead is drawn on each platform.
  return (
    <>
      {isWeb && <PostHead post={post} />}
      <PageHead isLong keepsTitles title={post.title} />
      <VerticalLayout itemSpacing="lg">
        <Breadcrumbs post={post} />
        <Box size="lg" noBorder>
          <View style={styles.facts}>
            <PostAuthor authorName={post.author_name} />
            <VText color="text500">{formatDateTime(post.published_at_timestamp)}</VText>
            <CommentCount commentsCount={useCommentsCount(post)} />
          </View>
          <PostCover address={post.cover_image_url} />
          <ArticleContent content={post.content} isByUser={!isByOperator(post)} />
          <View style={styles.actions}>
            <PostLike mode="button" post={post} />
            <SharingButtons post={post} />
          </View>
          <View style={styles.note}>
            <ReferralRewardNote post={post} />
          </View>
        </Box>
        <PostPoster />
        <RelatedPosts post={post} />
        <View style={styles.edgeToEdge}>
          <BlockDownloadApp textSize={{ vantorixText: 28, tradeText: 14 }} />
        </View>
        <CommentsSection post={post} />
      </VerticalLayout>
    </>
  );
}

/**
 * The negative margin widens the download block by 16 on each side, 32 in all, beyond the column
 * it stands in. The two wrapping rows let their parts move to a new line when the width runs out.
 */
const styles = StyleSheet.create({
  note: { marginTop: 12 },
  edgeToEdge: { marginHorizontal: -16 },
  facts: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 16, rowGap: 4 },
  actions: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', gap: 16, marginTop: 8 },
});
