import axios from 'axios';
import { images } from './registry';
import { welcomeSlides } from './welcome';

const addressesIn = (entry: unknown): string[] => {
  if (typeof entry === 'string') return entry.includes('/defaults/') ? [entry] : [];
  return typeof entry === 'object' && entry ? Object.values(entry).flatMap(addressesIn) : [];
};

test('every remote picture the registry names loads through the resize prefix', async () => {
  const addresses = addressesIn(images).filter((address) => address.startsWith('http'));
  expect(addresses).toContain(images.DEFAULT_PROFILE_PICTURE);

  for (const address of addresses) {
    const { headers } = await axios.get(images.CDN_URL + address, {
      validateStatus: null,
      responseType: 'arraybuffer',
    });
    expect([address, headers['content-type']]).toEqual([address, 'image/png']);
  }
});

test.each([
  ['Indonesia', 360, 640, 'ID_SM'],
  ['Indonesia', 390, 844, 'ID'],
  ['Vietnam', 400, 720, 'VN_SM'],
  ['Vietnam', 400, 721, 'VN'],
  [null, 401, 700, 'VN'],
])('welcome slides for %s at %i by %i are the set %s', (country, screenWidth, screenHeight, set) => {
  const slides = welcomeSlides(country, { screenWidth, screenHeight });
  expect(slides).toHaveLength(5);

  slides.forEach(({ uri, placeholder }, index) => {
    const file = `walkthrough_${set}_${index}.png`;
    expect(uri).toMatch(new RegExp(`quality=100/http://.+/${file}$`));
    expect(JSON.stringify(placeholder)).toContain(file);
  });
});
