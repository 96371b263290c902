/** True for whatever converts to a number, the empty text and "1e3" included. */
export const isNumberOnly = (value: unknown) => !Number.isNaN(Number(value));

/** Looser than `emailValidator`: capitals and any number of domain labels pass. */
export const isValidEmail = (text: string) => /^\w+([.-]\w+)*@\w+([.-]\w+)*\.\w{2,}$/.test(text);

/** True when some part of the text reads like a host name. No guard for opening it: see `isWebAddress`. */
export const isValidURL = (text: string) => /[-\w@:%.+~#=]{2}\.[a-z]{2,6}\b/.test(text);

/** Tells a record id from a slug: 24 hexadecimal digits that mix digits and letters. */
export const isValidID = (value: unknown) =>
  typeof value === 'string' && /^(?=.*\d)(?=.*[a-f])[\da-f]{24}$/i.test(value);

export const containsImageExtension = (text?: string | null) => /jpe?g|png/i.test(text ?? '');
