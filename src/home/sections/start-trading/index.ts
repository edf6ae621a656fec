export { StartTradingSection } from './StartTradingSection';
