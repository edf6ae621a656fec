/** What somebody can choose about the offers that they see. */
export type FilterPart = 'country' | 'methods' | 'cards';
