let fastBy: number | undefined;

/** Takes the time at which a back end sent an answer. The quickest answer tells best how fast the phone's clock is. */
export function noteServerTime(sentAt: unknown) {
  const difference = Date.now() - Date.parse(String(sentAt));
  if (difference < (fastBy ?? Infinity)) fastBy = Math.max(difference, 0);
}

/**
 * What a back end's date is compared with. By a phone's fast clock an order or a sale would be over while it is not. A slow
 * clock is left as it is: it ends nothing early, and the back end refuses what comes too late.
 */
export const serverNow = () => Date.now() - (fastBy ?? 0);
