/**
 * What stands for an empty list, a missing page or a state of a trade: the icon of the thing on a soft disc. Names that
 * are icons themselves need no entry.
 */
export const ILLUSTRATIONS: Record<string, string> = {
  'support-chat': 'headset',
  no_room_active: 'room',
  no_series_available: 'news',
  investments_list_empty: 'analytics',
  chat_list_empty: 'chat',
  'no-altcoin-view': 'search',
  'no-pool-results': 'liquidity',
  'no-search-result': 'search',
  'create-new-mining-room': 'room',
  'phone-verification-icon': 'phone-verification',
  'kovra-mainet-announcement': 'rocket',
  'artuvo-project-pic': 'artuvo',
  'artuvo-project-pic-mobile': 'artuvo',
};
