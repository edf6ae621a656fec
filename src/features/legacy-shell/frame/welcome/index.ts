/** What lies over the page: the choice of market or coin, and the spinner. */
export { CoinPicker } from './CoinPicker';
export { CountryPicker } from './CountryPicker';
export { default as ShellLoading } from './Loading';
export { styles } from './styles';
export { WelcomeBlock } from './WelcomeBlock';
export { WelcomeContainer, WelcomeContainer as default } from './WelcomeContainer';
