import { createContext } from 'react';

/** Whether the page's screen is the one in front. On the website every page is. */
export const FocusedContext = createContext(true);
