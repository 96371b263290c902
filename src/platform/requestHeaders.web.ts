/** A browser keeps these two to itself, and complains in the console when a page sets them. */
export const canSendHeader = (name: string) => !/^(user-agent|cookie)$/i.test(name);
