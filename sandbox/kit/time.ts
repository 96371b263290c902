const HOUR = 3_600_000;

// Dates in the data are relative to now, so that sales stay running and orders stay recent.
export const inHours = (hours: number) => new Date(Date.now() + hours * HOUR).toISOString();
export const inDays = (days: number) => inHours(days * 24);
export const hoursAgo = (hours: number) => inHours(-hours);
export const daysAgo = (days: number) => inDays(-days);
export const now = () => inHours(0);
