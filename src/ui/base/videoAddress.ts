/** Sites whose pages hold a player that can be shown alone. */
const PLAYERS: [page: RegExp, player: (id: string, lang: string) => string][] = [
  [
    /^https?:\/\/(?:(?:www|m)\.)?(?:youtube\.com\/(?:watch\?(?:.*&)?v=|shorts\/|embed\/)|youtu\.be\/)([\w-]+)/,
    (id, lang) => `https://www.youtube-nocookie.com/embed/${id}?hl=${encodeURIComponent(lang)}&rel=0`,
  ],
  [/^https?:\/\/(?:www\.|player\.)?vimeo\.com\/(?:video\/)?(\d+)/, id => `https://player.vimeo.com/video/${id}`],
];

/** Where those players come from. */
export const PLAYER_SITES = PLAYERS.map(([, player]) => new URL(player('', '')).origin);

/** The address of the player alone, for a video that is named by the address of its page. */
export function playerAddress(url: string, lang = 'en') {
  for (const [page, player] of PLAYERS) {
    const id = page.exec(url)?.[1];
    if (id) return player(id, lang);
  }
  return url;
}
