export interface BeautyTag {
  _id: string;
  name: string;
  /** In catalogues, such as "kulit_normal". */
  code?: string;
  image?: string;
}

/** One group of a beauty profile or of a user's interests, such as skin type, with its tags. */
export interface BeautyTagGroup {
  _id: string;
  /** The title in a catalogue; the group's code in what a user has saved. */
  name: string;
  name_vn?: string;
  code?: string;
  type?: string;
  subtags?: BeautyTag[];
}

/** A group as it is saved: its code under `name`, with only the chosen tags. */
export type ChosenTagGroup = Pick<BeautyTagGroup, 'name' | 'type' | 'subtags'>;
