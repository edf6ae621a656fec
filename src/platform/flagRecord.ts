export interface FlagProps {
  /** Two letters. */
  country: string;
  width: number;
}
