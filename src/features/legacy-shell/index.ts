/** The older phone app, which shows the website over the whole screen: what opens when the newer one cannot. */
export { Application } from './app/Application';
