/*
 * Creates `LoadingDots` through `placeholder`, with no props of its own.
 */
import { placeholder } from '../pending';

export const LoadingDots = placeholder<object>('components/LoadingDots');
