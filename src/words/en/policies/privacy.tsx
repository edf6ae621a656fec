/*
 * Supplies the privacy policy as a list of numbered sections and wraps it in LongText through one
 * exported function without parameters. The wording moves from what is collected, through its use
 * and who sees it, to storage, deletion and the user's rights. The array is created on import and
 * shared by later calls, so nothing may change it in place.
 */
import { LongText, type Section } from '@/ui/markup/LongText';

/**
 * These are promises about how the service behaves, so a change in what a profile shows, what is
 * stored encrypted or when data is deleted needs a change here too. Section 5 sets the limit for
 * section 6: records that the law requires outlast the account, which the policy against money
 * laundering also says. A section with one paragraph is still an array, of two strings.
 */
const sections: Section[] = [
  [
    '1. What we collect',
    'What you give us: your email address, username, phone number, identity documents, payment accounts, and what you write in chats and to support.',
    'What comes from using Vantorix: your trades, deposits and withdrawals, the devices and IP addresses you log in from, and errors in the app.',
  ],
  [
    '2. Why we need it',
    'To run your account and your trades, keep your money safe, spot fraud, settle disputes, help you, and do what the law requires of an exchange.',
    "We only send you news and special offers if you've said yes to them. To stop them, use the link in any of these emails.",
  ],
  [
    '3. Who sees it',
    "Everyone can see your profile: your username, the name you've added, your country, when you joined, whether you're online, your reviews, how many trades you've completed, with how many people and how fast, and whether your phone number, identity and bank account are verified. They also see how much you've traded, unless you hide it.",
    'The person you trade with also sees what you write and the payment details the trade needs.',
    "Companies that work for us, such as those that check documents or deliver messages, only get what they need for the job. Authorities get data when the law requires it. We don't sell your data.",
  ],
  [
    '4. How we protect it',
    'Your data is encrypted on its way to us. Documents and payment accounts are also stored encrypted, and only people who need them for their work can open them.',
  ],
  [
    '5. How long we keep it',
    'For as long as you have an account, and after that for as long as the law makes us keep records of payments and identity checks. Then we delete it.',
  ],
  [
    '6. Your rights',
    "You can see and correct your data in Settings. Ask support if you'd like a copy, or if you want us to delete anything we don't have to keep.",
  ],
  [
    '7. Cookies',
    'The website keeps a small file in your browser to keep you logged in and remember your language. We only use files that count visits where you or the law allow it.',
  ],
  ['8. Children', 'Vantorix is for adults. We close the accounts of minors and delete their data.'],
];

export const privacy_policy = () => <LongText sections={sections} />;
