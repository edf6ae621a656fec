/*
 * Each validator returns an empty object for good input; a story of 349 characters fails, 350
 * pass, and an empty one gets the question's message.
 */
import { translate } from '@/i18n';

interface Written {
  sharing: string;
}

/** A story has at least so many characters. */
const LEAST = 350;

export const validateQuestion = ({ sharing }: Written): Partial<Written> =>
  sharing ? {} : { sharing: translate('require_content') };

export const validateSharing = (written: Written): Partial<Written> =>
  written.sharing && written.sharing.length < LEAST
    ? { sharing: translate('sharing_minimum_words', { number: LEAST }) }
    : validateQuestion(written);
