import { getAgeGroupFilterValue, getBeautyTags, getRatingTypeList } from './reviewFilters';

test('each age group covers the ages of its label', () => {
  jest.useFakeTimers({ now: new Date('2024-06-15T12:00Z') });
  const years = (group: number) =>
    Object.entries(getAgeGroupFilterValue(group)).map(
      ([operator, date]) => `${operator} ${date.slice(0, 4)}`,
    );

  expect([18, 19, 25, 40].map(years)).toEqual([
    ['$gte 2006'],
    ['$gt 1999', '$lte 2005'],
    ['$gt 1994', '$lte 1999'],
    ['$lte 1984'],
  ]);
  jest.useRealTimers();
});

test('category names and aspect keys are normalised', () => {
  expect(getBeautyTags({ name: 'Hair Care' })).toEqual(['kondisi-rambut', 'jenis-rambut']);
  expect(getRatingTypeList({ star_value_for_money: 4.5 })).toEqual([
    { rating: 4.5, label: 'value for money' },
  ]);
});
