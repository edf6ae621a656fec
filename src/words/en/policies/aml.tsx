/*
 * Holds the English text of the policy against money laundering and hands it to LongText for
 * display. The wording sits in a constant list, apart from the function that shows it, so editing
 * the policy doesn't touch any markup.
 */
import { LongText, type Section } from '@/ui/markup/LongText';

/**
 * In each entry the first string is the heading and the one or two strings after it are
 * paragraphs. The numbers are typed into the headings, so adding or moving a section means
 * renumbering those after it.
 */
const sections: Section[] = [
  [
    '1. Our aim',
    'Stolen money, bribes and the proceeds of other crimes have no place on Vantorix, and neither has money meant for terror. This policy says how we keep them out.',
  ],
  [
    '2. We know our customers',
    'Every trader verifies their identity before trading larger amounts: name, date of birth, an official document and a picture of the face. Companies also name their owners.',
    'We compare customers with the official lists of sanctioned persons, and look more closely at people in high public office.',
  ],
  [
    '3. We watch payments',
    'Our systems look for unusual amounts, many small payments in a row, accounts used by several people and coins from known crimes. People then check what the systems find.',
    'We may ask where money comes from, hold a payment while we wait for the answer, and refuse it without one.',
  ],
  [
    '4. Limits',
    'How much you can trade, deposit and withdraw depends on your verification level. You find your limits in the app.',
  ],
  [
    '5. We report',
    'When we suspect a crime we report it to the authority in charge. The law forbids us to tell the person concerned.',
  ],
  [
    '6. We keep records',
    'Identity checks and payments stay on record for as long as the law asks, also after an account is closed.',
  ],
  [
    '7. Our people',
    'Everyone who works with customers or payments is trained for this every year. One person in charge of the policy answers to the management and can stop any payment.',
  ],
];

/**
 * Passes the same array on each call, so nothing should change it in place.
 */
export const aml = () => <LongText sections={sections} />;
