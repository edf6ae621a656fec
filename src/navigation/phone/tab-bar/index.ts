/** The bars at the lower edge of the phone: the main places, and those of the P2P area. */
export { CustomP2PTabBar } from './CustomP2PTabBar';
export { CustomTabBar } from './CustomTabBar';
