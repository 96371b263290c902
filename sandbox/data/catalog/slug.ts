/** Lower case and without accents, so that "Mộc" is found by "moc". */
export const fold = (text: string) =>
  text.normalize('NFD').replace(/\p{M}/gu, '').toLowerCase().replaceAll('đ', 'd');

export const slugOf = (id: number, name: string) =>
  `${id}-${fold(name).replace(/[^a-z0-9]+/g, '-')}`.replace(/-$/, '');
