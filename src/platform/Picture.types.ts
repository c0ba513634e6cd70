export type PictureProps = {
  /** A new one empties the view until its picture has come. */
  address: string;
  size: number;
  borderRadius?: number;
  /** Shows through the transparent parts. */
  backgroundColor?: string;
  onFailure: () => void;
  /** The browser tells of no failure, and tries every picture again when this changes. */
  attempt: number;
};
