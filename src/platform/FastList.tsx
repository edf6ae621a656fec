/** A list that draws only the rows on the screen and uses them again. It needs a parent of a certain height. */
export { FlashList as FastList } from '@shopify/flash-list';
