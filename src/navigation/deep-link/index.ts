/** Links into the app: from a mail, a push message or another app, turned into what they stand for. */

export { DeepLinkFactory, type DeepLinkService } from './DeepLinkFactory';
export { forgetLoginLink } from './loginService';
export { setAddressReader } from './navigateService';
