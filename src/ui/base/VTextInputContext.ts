import { createContext } from 'react';

/** Set by a text field around its content: buttons in it are smaller. */
export const VTextInputContext = createContext<{ isInput: true } | undefined>(undefined);
