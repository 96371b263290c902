import type { ImageRequireSource } from 'react-native';

/** Gives a table of `require`d files their type, keeping its keys. */
export const pictureTable = <Key extends string>(table: Record<Key, ImageRequireSource>) => table;
