import { LongText, type Section } from '@/ui/markup/LongText';

const sections: Section[] = [
  [
    '1. What we collect',
    'What you give us: your email, username, phone number, identity documents, payment accounts and what you write in chats and to support.',
    'What comes from using Vantorix: your trades, deposits and withdrawals, the devices and internet addresses you log in from, and errors of the app.',
  ],
  [
    '2. Why we need it',
    'To run your account and your trades, to keep your money safe, to find fraud, to settle disputes, to help you, and to do what the law asks of an exchange.',
    'We send news and offers only while you allow it. You can change that in Settings.',
  ],
  [
    '3. Who sees it',
    'The other side of a trade sees your username, your rating, what you write and the payment details that the trade needs.',
    'Companies that work for us, such as those that check documents or deliver messages, get what their task needs and nothing more. Authorities get data when the law obliges us. We do not sell your data.',
  ],
  [
    '4. How we protect it',
    'Data travels encrypted. Documents and payment accounts are stored encrypted, and only the people whose work needs them can open them.',
  ],
  [
    '5. How long we keep it',
    'As long as you have an account, and after that for as long as the law makes us keep records of payments and identity checks. Then it is deleted.',
  ],
  [
    '6. Your rights',
    'You can see and correct your data in Settings. Ask support for a copy, or to delete what we do not have to keep.',
  ],
  [
    '7. Cookies',
    'The website keeps a small file in your browser so that you stay logged in and your language is remembered. Files that measure visits are used only where you or the law allow it.',
  ],
  ['8. Children', 'Vantorix is for adults. We close accounts of minors and delete their data.'],
];

export const privacy_policy = () => <LongText sections={sections} />;
