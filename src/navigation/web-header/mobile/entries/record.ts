/** Every entry tells its menu that it was pressed, and acts afterwards. */
export interface EntryProps {
  onClick: () => void;
}
