/*
 * Stacks notification banners in one container at the top of the page. The first banner creates
 * the container, later ones reuse it, and it stays in place when empty. Each banner has its own
 * timer and goes when that runs out, when it is tapped or when it is closed; only a tap calls
 * onTap.
 */
import { add, addStyle } from './dialog.web';
import { word } from './words';

const STAYS_MS = 8000;
const style = `
#device-banners{position:fixed;z-index:10000;top:8px;left:50%;transform:translateX(-50%);width:min(420px,calc(100vw - 16px));
  display:grid;gap:8px}
#device-banners div{display:flex;background:#FFFFFF;border-radius:4px;box-shadow:0 8px 32px rgba(39,19,58,.24);
  font:14px/20px system-ui,sans-serif}
#device-banners button{border:0;background:none;color:#2F2839;font:inherit;cursor:pointer;min-height:44px;border-radius:4px}
#device-banners button:focus-visible{outline:3px solid #C9ADDF}
#device-banners button:first-child{flex:1;text-align:left;padding:12px 16px;overflow-wrap:anywhere}
#device-banners button:last-child{width:44px;font-size:20px;color:#6E6779}
#device-banners b,#device-banners span{display:block}
@media (prefers-reduced-motion:no-preference){
  #device-banners div{animation:device-banner .2s ease-out}
  @keyframes device-banner{from{opacity:0;transform:translateY(-16px)}}
}`;

/**
 * Timers of cleared banners still run out, but removing an element that is already gone does
 * nothing.
 */
export const clearBanners = () => document.getElementById('device-banners')?.replaceChildren();

/** Plays a phone's notification in a browser: it comes down from the top, can be tapped or closed, and leaves by itself. */
export function showBanner(title: string, body: string, onTap: () => void) {
  addStyle('device-banner-style', style);
  let place = document.getElementById('device-banners');
  if (!place) {
    place = add(document.body, 'section');
    place.id = 'device-banners';
    place.setAttribute('role', 'status');
  }
  const banner = add(place, 'div');
  const leave = () => banner.remove();
  const timer = setTimeout(leave, STAYS_MS);

  // This button has to come before the closing one: the style finds them as first and last child.
  const open = add(banner, 'button');
  if (title) add(open, 'b', title);
  add(open, 'span', body);
  open.addEventListener('click', () => {
    clearTimeout(timer);
    leave();
    onTap();
  });
  const close = add(banner, 'button', '×');
  close.setAttribute('aria-label', word('close'));
  // The timer may run on here, as a second removal has no effect.
  close.addEventListener('click', leave);
}
