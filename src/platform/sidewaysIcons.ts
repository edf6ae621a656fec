/** Icons that point to what comes before or next: where people read from right to left, they point the other way. */
export const SIDEWAYS_ICONS = [
  ...['back', 'nav-icon-back', 'left-arrow', 'left-open', 'left-open-big', 'chevron-left', 'left-dir'],
  ...['right', 'right-open', 'right-open-1', 'right-open-big', 'chevron-right', 'chev-right', 'chev-right-light'],
  ...['right-dir', 'arrow-right', 'send', 'login', 'logout', 'btn-logout'],
];
