/*
 * Hands the amlText sections to LongText, so wording changes belong in amlText.
 */
import { LongText } from '@/ui/markup/LongText';
import { amlText } from './amlText';

export const aml = () => <LongText sections={amlText} />;
