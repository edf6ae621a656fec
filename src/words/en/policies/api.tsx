import { LongText, type Section } from '@/ui/markup/LongText';

const sections: Section[] = [
  [
    '1. What the API is for',
    'With an API key your own programs can read your account, publish offers and trade for you. Whatever a program does with your key counts as done by you.',
  ],
  [
    '2. Your key',
    'Keep the key and its secret out of code that others can read. Give each program a key of its own, with no more rights than it needs, and delete keys that you no longer use.',
    'If a key may have leaked, delete it in Settings at once.',
  ],
  [
    '3. Fair use',
    'Stay within the limits that the documentation names. Programs that send too many requests are slowed down, and blocked when they go on.',
  ],
  [
    '4. What is not allowed',
    "You may not use the API to copy other people's data, to move prices with orders that are not meant to be filled, to get around identity checks or limits, or to sell access to your key.",
  ],
  [
    '5. Changes and interruptions',
    'The API can change. We announce changes that break programs in advance where we can. It may be interrupted for maintenance; your programs have to cope with that.',
  ],
  [
    '6. Other terms',
    'The Terms of Service and the P2P trading policy hold for everything that is done through the API.',
  ],
];

export const api_terms_of_service = () => <LongText sections={sections} />;
