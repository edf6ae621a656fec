import type { Section } from '@/ui/markup/LongText';

/** On its own, so that a server can read it too. */
export const amlText: Section[] = [
  [
    '1. Our aim',
    'Stolen money, bribes, the proceeds of any other crime and money meant for terrorism have no place on Vantorix. This policy explains how we keep them out.',
  ],
  [
    '2. We know our customers',
    'Everyone verifies their identity before they trade with another person: name, date of birth, an official document and a photo of their face. Without it, there are limits on how much they can buy from us or sell to us. Companies also name their owners.',
    'We check customers against official sanctions lists and look more closely at people who hold high public office.',
  ],
  [
    '3. We watch payments',
    'Our systems flag unusual amounts, many small payments in a row, accounts used by more than one person and coins linked to known crimes. Our team then checks what the systems find.',
    "We may ask where money comes from and hold a payment while we wait for your answer. If we don't get one, we refuse the payment.",
  ],
  [
    '4. Limits',
    "How much you can trade, deposit and withdraw depends on your verification level. You'll find your limits in the app.",
  ],
  [
    '5. We report crimes',
    "If we suspect a crime, we report it to the authorities. The law doesn't allow us to tell the person concerned.",
  ],
  [
    '6. We keep records',
    'We keep records of identity checks and payments for as long as the law requires, even after an account is closed.',
  ],
  [
    '7. Our people',
    'Everyone who works with customers or payments is trained in this every year. The person in charge of this policy reports directly to management and can stop any payment.',
  ],
];
