/**
 * Describes a ready-made e-gift message by its id and text, both always present.
 */
export interface EGiftMessageTemplate {
  _id: string;
  message: string;
}
