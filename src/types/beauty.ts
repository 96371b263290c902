export interface BeautyTag {
  _id: string;
  name: string;
}

/** One group of a beauty profile or of a user's interests, such as skin type, with its tags. */
export interface BeautyTagGroup {
  _id: string;
  name: string;
  code?: string;
  type?: string;
  subtags?: BeautyTag[];
}
