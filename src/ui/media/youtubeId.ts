const HOSTS = /^(?:https?:)?\/\/(?:(?:www|m|music)\.)?(?:youtube\.com|youtube-nocookie\.com|youtu\.be)\//i;
const ID = /(?:youtu\.be\/|[?&]v=|\/(?:embed|shorts|live|v)\/)([\w-]{11})(?![\w-])/i;

/** The id of the video at this address; nothing when it is no video of YouTube. */
export const youtubeId = (address: string): string | undefined =>
  HOSTS.test(address) ? ID.exec(address)?.[1] : undefined;
