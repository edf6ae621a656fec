import { createContext } from 'react';

/** The id by which a modal's title names the whole modal to screen readers. */
export const ModalTitleContext = createContext<string | undefined>(undefined);
