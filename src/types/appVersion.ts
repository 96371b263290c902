/** Tells the users of this version that they must update. */
export interface AppVersion {
  version: string;
  image?: string;
  title?: string;
  /** HTML. */
  message?: string;
  button_text?: string;
}
