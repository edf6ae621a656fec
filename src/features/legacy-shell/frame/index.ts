/** What stands around the page: menu, tabs, search and the choice of a market. */
export { Header } from './Header';
export { MenuPanel } from './menu/MenuPanel';
export { TestButtons } from './TestButtons';
export { TabBar } from './tabs/TabBar';
export { ShellLoading, WelcomeContainer } from './welcome';
