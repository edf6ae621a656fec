export interface VideoFileProps {
  address: string;
  /** What a screen reader calls it. */
  title: string;
}
