/*
 * Renders the loaded conversations and a way to fetch more. What `useLoadConversations` returns is
 * passed in as props: the list goes on to the inner component, while the loader and the error are
 * renamed to what `withLoadMore` takes. Rows appear in the order given, as nothing is sorted here.
 */
import { StyleSheet, View } from 'react-native';
import { translate } from '@/i18n';
import { withComponentMemo } from '@/ui/base/withComponentMemo';
import { EmptyBox } from '@/ui/kit/EmptyBox';
import { type GrowingList, withLoadMore } from '@/ui/shared/withLoadMore';
import type { Conversation } from '../records';
import { ConversationItem } from './ConversationItem';
import type { useLoadConversations } from './useLoadConversations';

interface ListProps {
  conversations: Conversation[];
  /**
   * Keeps the note about an empty list back until an answer has come.
   */
  loaded: boolean;
  /** With whom the open conversation is. */
  open?: string;
  /**
   * Handed on to each row, whose link depends on it.
   */
  isBeside: boolean;
}

const ConversationsWithLoadMore = withLoadMore({ testID: 'load-more-conversations' })<ListProps & GrowingList>(
  ({ conversations, loaded, open, isBeside }) => {
    if (loaded && conversations.length === 0) return <EmptyBox title={translate('chat_list_empty')} />;
    return (
      <View style={styles.list}>
        {conversations.map(one => (
          <ConversationItem key={one.id} conversation={one} isOpen={one.friend_name === open} isBeside={isBeside} />
        ))}
      </View>
    );
  },
);

/**
 * Derived from the hook, so a change in what it returns shows up here as a type error.
 */
type ConversationsProps = ReturnType<typeof useLoadConversations> & Pick<ListProps, 'open' | 'isBeside'>;

/** With whom the user writes, the newest message first. */
export const Conversations = withComponentMemo(
  ({ loadConversations, error, ...list }: ConversationsProps) => (
    <ConversationsWithLoadMore
      {...list}
      onLoad={loadConversations}
      error={error?.message}
      loadMoreText={translate('show_more')}
    />
  ),
  'Conversations',
);

const styles = StyleSheet.create({ list: { gap: 4 } });
