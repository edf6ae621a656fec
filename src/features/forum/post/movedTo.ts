import type { WholePost } from '../posts/records';

/** Where a post has moved to, on our own site or another of the web. Any other kind of address leads nowhere. */
export function movedTo({ redirect_post_url: address }: Pick<WholePost, 'redirect_post_url'>, site: string) {
  const url = address && URL.canParse(address, site) ? new URL(address, site) : undefined;
  return url && /^https?:$/.test(url.protocol) ? url : undefined;
}
