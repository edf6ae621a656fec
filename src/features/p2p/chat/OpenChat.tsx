import type { Written } from '../trade-room/records';
import { ChatFooter, type FooterOptions } from './composer';
import { ThreadView, type ThreadViewProps } from './ThreadView';

interface OpenChatProps<Own extends Written> extends ThreadViewProps<Own>, Omit<FooterOptions, 'submit'> {
  /** Takes what was written to the chat that it belongs to. */
  onSubmit(written: Written): void;
}

/** What people have written to each other, and the place to write the next message. */
export const OpenChat = <Own extends Written>({
  onSubmit,
  disableSendingMessage,
  disableUploadingImg,
  amongFriends,
  ...conversation
}: OpenChatProps<Own>) => (
  <>
    <ThreadView {...conversation} />
    {/* What is written where no chat could be opened would be seen by nobody, not even its writer. */}
    {!conversation.thread.fetchError && (
      <ChatFooter submit={onSubmit} {...{ disableSendingMessage, disableUploadingImg, amongFriends }} />
    )}
  </>
);
