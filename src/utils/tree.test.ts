import type { Category } from '@/types/category';
import { checkIsParent, findByID, findFirstParent, findParent } from './tree';

const node = (_id: string, ...children: Category[]): Category => ({ _id, name: _id, children });
const tree = [node('hair'), node('makeup', node('eyes'), node('lips', node('tint')))];

test.each([
  ['tint', 'tint', 'lips', 'makeup', false],
  ['makeup', 'makeup', undefined, 'makeup', true],
  ['shoes', undefined, undefined, undefined, false],
])('%s is found as %s, under %s, in %s', (id, ...expected) => {
  const found = [findByID, findParent, findFirstParent].map((find) => find(tree, id)?._id);
  expect([...found, checkIsParent(tree, id)]).toEqual(expected);
});
