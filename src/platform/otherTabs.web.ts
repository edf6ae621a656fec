// An old browser has no such channel: there each tab learns from the servers' answers.
const channel = typeof BroadcastChannel === 'undefined' ? undefined : new BroadcastChannel('vantorix');

/** The exchange's other tabs in this browser: they share one session. */
export const otherTabs = {
  tell: (news: unknown) => channel?.postMessage(news),
  listen(hear: (news: unknown) => void): () => void {
    const take = ({ data }: MessageEvent) => hear(data);
    channel?.addEventListener('message', take);
    return () => channel?.removeEventListener('message', take);
  },
};
