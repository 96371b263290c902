export interface ScanFeedback {
  response: 'good' | 'bad';
  /** The `_id` of the product that was found. */
  result: string;
  scan: string;
}
