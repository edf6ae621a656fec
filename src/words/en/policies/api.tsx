/*
 * Holds the rules for using the API as plain data and hands them to LongText for display. The
 * array is built once, when the module loads, and each call of the exported function passes that
 * same array.
 */
import { LongText, type Section } from '@/ui/markup/LongText';

/**
 * In each entry the first string is the title and the rest are paragraphs. Titles carry their own
 * numbers, so a section added in the middle means renumbering those after it.
 */
const sections: Section[] = [
  [
    '1. What the API is for',
    'With an API key, your own programs can read your account, publish offers and trade for you. Whatever a program does with your key counts as done by you.',
  ],
  [
    '2. Your key',
    'Keep the key out of any code that others can read. Give each program its own key, and revoke keys you no longer use. A key can do everything you can.',
    'If a key may have leaked, revoke it in Settings right away.',
  ],
  [
    '3. Fair use',
    'Stay within the limits given in the documentation. Programs that send too many requests are slowed down, and blocked if they keep going.',
  ],
  [
    '4. What is not allowed',
    "You may not use the API to copy other people's data, to move prices with orders you don't mean to fill, to get around identity checks or limits, or to sell access to your key.",
  ],
  [
    '5. Changes and interruptions',
    "The API may change. Where we can, we'll tell you in advance about changes that could break your programs. The API may also go down for maintenance, and your programs need to be able to handle that.",
  ],
  ['6. Other terms', 'The Terms of Service and the P2P trading policy apply to everything done through the API.'],
];

export const api_terms_of_service = () => <LongText sections={sections} />;
