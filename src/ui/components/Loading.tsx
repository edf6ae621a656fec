/*
 * Creates `Loading` through `placeholder`, with no props of its own.
 */
import { placeholder } from '../pending';

export const Loading = placeholder<object>('components/Loading');
