/*
 * Names the writer of a post, as a link to the author's page when there is one to go to and as
 * plain text otherwise.
 */
import { translate, withSpace } from '@/i18n';
import { isBuilt } from '@/navigation';
import { PlainText } from '@/ui/classic/PlainText';
import { RootLink } from '@/ui/shared/RootLink';
import { isByOperator } from '../posts';

/**
 * Stands in when the name is missing or empty.
 */
const OPERATOR = 'Vantorix';

/** Who wrote it, and the way to what else they wrote. The operator's own posts are everywhere. */
export function PostAuthor({ authorName }: { authorName?: string }) {
  // The name is tested first, so the link branch can rely on it being a non-empty text. There it
  // is lowercased for the address only: "Anna" is shown, while the link carries "anna".
  const isUser = authorName && !isByOperator({ author_name: authorName }) && isBuilt('root.author');
  return (
    <PlainText testID="post-writer-profile-link" size={16} color="base-light">
      <PlainText testID="post-posted-by">{withSpace(translate('posted_by'))}</PlainText>
      {isUser ? (
        <RootLink to={{ type: 'root.author', payload: { author: authorName.toLowerCase() } }}>
          <AuthorName authorName={authorName} />
        </RootLink>
      ) : (
        <AuthorName authorName={authorName} />
      )}
    </PlainText>
  );
}

const AuthorName = ({ authorName }: { authorName?: string }) => (
  <PlainText italic testID="post-writer">
    {authorName || OPERATOR}
  </PlainText>
);
