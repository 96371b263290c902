import { sandbox } from '@test/sandbox';
import axios from 'axios';
import {
  avatarPicture,
  bannerPicture,
  coverPicture,
  portraitPicture,
  reviewPhoto,
} from '../../pictures/addresses';
import { brandNamed } from './brands';
import { categoryNamed } from './categories';
import { KNOWN } from './knownProducts';
import { findProduct, knownProduct, productsOf } from './products';

it.each(['id', 'vn'] as const)(
  'gives every variant in the market %s its own codes and a price to pay',
  (market) => {
    const variants = productsOf(market).flatMap(({ combinations }) => combinations);
    expect(new Set(variants.map(({ _id }) => _id)).size).toBe(variants.length);
    expect(new Set(variants.map(({ ean_no }) => ean_no)).size).toBe(variants.length);
    expect(variants.filter(({ price, price_after_discount: paid }) => !(paid > 0 && paid <= price))).toEqual(
      [],
    );
  },
);

it('finds each known product under its id', () => {
  expect(Object.values(KNOWN).map((id) => findProduct('id', id)?.id)).toEqual(Object.values(KNOWN));
  expect(knownProduct('soldOutInVietnam', 'id').is_in_stock).toBe(true);
  expect(knownProduct('soldOutInVietnam', 'vn').is_in_stock).toBe(false);
});

it('draws every kind of picture, with its words escaped', async () => {
  const { logo, flag } = brandNamed('Fenn & Willa');
  const products = (['buyOneGetOne', 'pack', 'egift'] as const).map((name) => knownProduct(name));
  const addresses = [
    ...products.flatMap(({ images }) => images.map(({ url }) => url)),
    knownProduct('buyOneGetOne').frame_url ?? '',
    logo,
    flag,
    categoryNamed('Lips').logo,
    bannerPicture({ title: '<script> & co' }),
    avatarPicture('a/b'),
    portraitPicture('a/b'),
    coverPicture(1),
    reviewPhoto(KNOWN.shades, 7),
  ];

  for (const address of addresses) {
    const { data } = await axios.get<string>(sandbox.origin + new URL(address).pathname, { proxy: false });
    expect(data).toMatch(/^<svg /);
    expect(data).not.toMatch(/NaN|undefined|<script|& /);
  }
});
