import { isUrlDomainInList } from './addresses';
import type { LoadRequest } from './records';

/** A part of the page is meant, such as a film in it. */
export const linkIsLoadFromIframe = ({ isTopFrame }: LoadRequest) => isTopFrame === false;

/** The page sends a form to somebody else, as to a company that takes payments. */
export const isFormSubmitToExternalUrl = ({ url, navigationType }: LoadRequest, ownDomains: string[]) =>
  navigationType === 'formsubmit' && !isUrlDomainInList(url, ownDomains);
