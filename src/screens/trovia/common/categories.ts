export interface TroviaCategory {
  _id: string;
  title: string;
  icon?: string;
}

/** The built-in category of the products. Every other holds partner vouchers. */
export const BEAUTY: TroviaCategory = { _id: '1234', title: 'Beauty' };
