/** Asks for reviews of Vantorix itself. */
export { RateAppContainer } from './RateAppContainer';
