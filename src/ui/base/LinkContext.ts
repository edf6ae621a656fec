import { createContext } from 'react';

/** Inside a link, buttons leave the press to the link. */
export const LinkContext = createContext({ hasLinkAncestor: false });
