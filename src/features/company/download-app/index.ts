/** Invites visitors of the website to get the apps. */
export { BlockDownloadApp as default } from './BlockDownloadApp';
export { DownloadAppLinks } from './DownloadAppLinks';
